import { AnalyticsService } from '../analytics/AnalyticsService';
import { ExperimentationService } from '../experiments/ExperimentationService';

/** Nobody is identified on the way in: its screens are reported with the id that the experiments give a stranger. */
export async function trackEntryScreen(name: string) {
  const larkoAnonymousId = await ExperimentationService.getAnonymousId();
  AnalyticsService.screen(name, { larkoAnonymousId });
}
