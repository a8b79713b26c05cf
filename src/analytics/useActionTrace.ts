import { useEffect, useState } from 'react';
import { PerformanceService } from './PerformanceService';

interface Conditions {
  /** Starts the trace whenever it turns true; often a loading flag. */
  startCondition?: unknown;
  stopCondition?: unknown;
  /** Numbers are sent with the trace, anything else is not. */
  metrics?: Record<string, unknown>;
}

/** Measures one action of a screen, such as placing an order. A name comes from `ACTION_TRACING`. */
export function useActionTrace(
  name: string,
  { startCondition, stopCondition, metrics }: Conditions = {},
) {
  const [{ trace, handle }] = useState(() => createAction(name));
  useEffect(() => {
    if (startCondition) handle.start();
  }, [startCondition, handle]);
  useEffect(() => {
    for (const [metric, value] of Object.entries(metrics ?? {}))
      if (typeof value === 'number') trace.putMetric(metric, value);
  }, [metrics, trace]);
  useEffect(() => {
    if (stopCondition) handle.stop();
  }, [stopCondition, handle]);
  // A log-in that succeeds takes its screen away before the condition turns.
  const isWatched = startCondition !== undefined;
  useEffect(() => (isWatched ? handle.stop : undefined), [isWatched, handle]);
  return handle;
}

function createAction(name: string) {
  const trace = PerformanceService.newTrace(name);
  let isRunning = false;
  const turn = (isOn: boolean) => () => {
    if (isRunning === isOn) return;
    isRunning = isOn;
    if (isOn) trace.start();
    else trace.stop();
  };
  return { trace, handle: { start: turn(true), stop: turn(false) } };
}
