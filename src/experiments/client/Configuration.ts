import type { deviceStorage } from '../../platform/deviceStorage';
import type { UserId } from './ExperimentEligibility';

export interface Configuration {
  userId: UserId;
  baseUrl: string;
  storage: Pick<typeof deviceStorage, 'getItem' | 'setItem' | 'removeItem'>;
  /** Asked before each request. */
  getAuthToken?: () => Promise<string | undefined>;
  /** Lets the service say which variant somebody gets. */
  isStaging?: boolean;
  /** How many milliseconds a list may take. */
  latencyTimeout?: number;
  /** For how many minutes a list counts. */
  cacheDuration?: number;
  /** Minutes from one list to the next. */
  refreshInterval?: number;
  autoRefresh?: boolean;
  /** Told of each list that could not be had. */
  errorCallback?: (error: unknown) => void;
}

export const withDefaults = (configuration: Configuration): Required<Configuration> => ({
  getAuthToken: async () => undefined,
  isStaging: false,
  latencyTimeout: 5000,
  cacheDuration: 60,
  refreshInterval: 10,
  autoRefresh: true,
  errorCallback: NOOP,
  ...configuration,
});
