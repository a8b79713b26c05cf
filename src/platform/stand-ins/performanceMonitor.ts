import { tell } from './told';

export interface Trace {
  start: () => void;
  stop: () => void;
  putAttribute: (name: string, value: string) => void;
  putMetric: (name: string, value: number) => void;
}

/** Stands in for a service. A trace may run more than once, and tells each time how many milliseconds it took. */
export const performanceMonitor = {
  newTrace: (name: string): Trace => {
    const details: Record<string, string | number> = {};
    let began = 0;
    return {
      start: () => {
        began = performance.now();
      },
      stop: () => tell('performance', name, Math.round(performance.now() - began), { ...details }),
      putAttribute: (attribute, value) => {
        details[attribute] = value;
      },
      putMetric: (metric, value) => {
        details[metric] = value;
      },
    };
  },
};
