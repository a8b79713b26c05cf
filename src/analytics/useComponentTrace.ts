import { useEffect, useState } from 'react';
import type { Trace } from '../platform/stand-ins/performanceMonitor';
import { PerformanceService } from './PerformanceService';

/** Measures how long each render of a component takes to the screen; without its updates, the first one only. */
export function useComponentTrace(name: string, { traceComponentUpdates = true } = {}) {
  'use no memo'; // a trace that is remembered from an earlier render measures nothing
  const [renders] = useState(createRenders);
  const trace = renders.begin(name, traceComponentUpdates);
  useEffect(() => renders.end(trace));
  return trace;
}

function createRenders() {
  let isMounted = false;
  return {
    begin: (name: string, withUpdates: boolean) =>
      isMounted && !withUpdates
        ? undefined
        : PerformanceService.startTrace(`${name} ${isMounted ? 'Updated' : 'Mounted'}`),
    end: (trace?: Trace) => {
      isMounted = true;
      trace?.stop();
    },
  };
}
