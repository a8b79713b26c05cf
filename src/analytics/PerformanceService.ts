import { FetchService } from '../net/FetchService';
import { quietly } from '../platform/quietly';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { performanceMonitor, type Trace } from '../platform/stand-ins/performanceMonitor';

const NO_TRACE: Trace = { start: NOOP, stop: NOOP, putAttribute: NOOP, putMetric: NOOP };

/** Traces run inside renders and effects, where a failure would take the screen with it. */
const harmless = (trace: Trace): Trace => ({
  start: () => quietly(() => trace.start()),
  stop: () => quietly(() => trace.stop()),
  putAttribute: (name, value) => quietly(() => trace.putAttribute(name, value)),
  putMetric: (name, value) => quietly(() => trace.putMetric(name, value)),
});

/** Says who waits, and at which store. Where nothing can be measured, it does nothing. */
function newTrace(name: string): Trace {
  try {
    const { user_id, store_id, metro_id, zip } = FetchService.getStoreParams();
    const trace = performanceMonitor.newTrace(name);
    trace.putAttribute('user_id', String(user_id ?? ''));
    trace.putAttribute('store_id', String(store_id ?? ''));
    trace.putAttribute('user_metro_id', String(metro_id ?? ''));
    trace.putAttribute('user_shopping_zip', zip ?? '');
    return harmless(trace);
  } catch (error) {
    crashReporter.notify(error);
    return NO_TRACE;
  }
}

function startTrace(name: string) {
  const trace = newTrace(name);
  trace.start();
  return trace;
}

/** Measures how long customers wait. */
export const PerformanceService = { newTrace, startTrace };
