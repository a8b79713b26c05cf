import { NativeConfig } from '../config/NativeConfig';
import { AuthService } from '../net/AuthService';
import { deviceStorage } from '../platform/deviceStorage';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { withTimeout } from '../platform/withTimeout';
import { ExperimentationClient } from './client/ExperimentationClient';
import { ANONYMOUS, type UserId } from './client/ExperimentEligibility';

const LONGEST_WAIT = 3000;

async function getAuthToken() {
  crashReporter.leaveBreadcrumb('ExperimentationClient - before AuthService.getJwt(...)');
  const token = await AuthService.getJwt('experimentation');
  crashReporter.leaveBreadcrumb('ExperimentationClient - after AuthService.afterJwt(...)');
  return token;
}

/** For whom there are variations, or will be. */
let served: { userId: UserId; whenReady: Promise<void> } | undefined;

/** Resolves when the variations are known, or cannot be had. They are asked for once: the start and the signed-in app both want them. */
async function initialize(customerId?: number) {
  const userId = customerId ?? ANONYMOUS;
  if (served?.userId !== userId) {
    ExperimentationClient.deleteAnonymousUser();
    const whenReady = ExperimentationClient.init({
      userId,
      isStaging,
      storage: deviceStorage,
      baseUrl: NativeConfig.urls.experimentationBaseUrl,
      getAuthToken,
    });
    served = { userId, whenReady };
  }
  await served.whenReady;
}

/** Which variant of an experiment the customer, or the visitor, gets to see. */
export const ExperimentationService = {
  initialize,
  /** `initialize` for those who cannot wait long: variations that come later count from then on. */
  initializeSafely: (userId?: number) =>
    withTimeout(initialize(userId), LONGEST_WAIT, 'No variations yet').catch(() => {}),
  /** The id of a visitor, who is no customer yet. */
  getAnonymousId: async () => {
    try {
      return await ExperimentationClient.getAnonymousId();
    } catch (error) {
      const message = 'Error getAnonymousId in experimentation service';
      crashReporter.notify(new Error(message), { error: { message: (error as Error).message } });
      return undefined;
    }
  },
  /**
   * 0 is whoever takes no part, and everybody until the variations are known. A component that asks among its
   * elements keeps the first answer; above them it asks at each render.
   */
  getVariation: (alias: string) => ExperimentationClient.getVariation(alias),
  cleanup: () => {
    served = undefined;
    ExperimentationClient.cleanup();
  },
};
