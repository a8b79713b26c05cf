import { NativeConfig } from '../config/NativeConfig';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { type InterceptEvent, surveys } from '../platform/stand-ins/surveys';

type InterceptCallback = (event: InterceptEvent) => void;

const PAUSE = 15_000;
/** The service could not be reached in time. */
const PASSING = ['10010', '10011', '10012'];
/** It runs already, or is about to. */
const NEEDLESS = ['10030', '10031', '10032'];
const codeOf = (error: unknown) => /^\((\d+)\)/.exec((error as Error).message)?.[1] ?? '';

let isInitialized = false;
const callbacks: InterceptCallback[] = [];

/** Starts the feedback surveys, which only the maker's own brand has. Tries as long as the network fails; never fails itself. */
export async function initializeMedallia() {
  while (isLarkoApp && !isInitialized) {
    try {
      const result = await surveys.initialize(NativeConfig.medalliaDigitalSurveyToken);
      if (result instanceof Error) throw result;
      surveys.enableIntercept();
      surveys.setInterceptCallback((event) =>
        [...callbacks].forEach((callback) => callback(event)),
      );
      isInitialized = true;
    } catch (error) {
      if (!PASSING.includes(codeOf(error))) {
        if (!NEEDLESS.includes(codeOf(error))) crashReporter.notify(error);
        return;
      }
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}

/** What decides who is invited to a survey. */
export function setCustomParameters(parameters: Record<string, unknown>) {
  if (!isInitialized) return;
  if (!parameters.customer_id) throw new Error('Params must include a customer_id property');
  parameters.environment = NativeConfig.environmentType.toLowerCase();
  surveys.setCustomParameters(parameters);
}

/** Tells of invitations, to everybody who asked, until they ask no more. */
export const setInterceptCallback = (callback: InterceptCallback) => void callbacks.push(callback);
export function removeInterceptCallback(callback: InterceptCallback) {
  const index = callbacks.indexOf(callback);
  if (index >= 0) callbacks.splice(index, 1);
}
