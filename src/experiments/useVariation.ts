import { useSyncExternalStore } from 'react';
import { ExperimentationClient } from './client/ExperimentationClient';

/** `getVariation` for a component that may be there before the variations are: it draws again when they come. */
export const useVariation = (alias: string) =>
  useSyncExternalStore(ExperimentationClient.onLoad, () =>
    ExperimentationClient.getVariation(alias),
  );
