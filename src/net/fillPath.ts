import { format } from '../text/format';

const DOT = '%252E';

const toSegment = (value: string | number) =>
  encodeURIComponent(value)
    // Dots alone climb the path, even encoded once. Encoded twice they name nothing.
    .replace(/^\.{1,2}$/, (dots) => DOT.repeat(dots.length));

/** Puts ids and names into an endpoint. Each stays one segment of its path, whatever it holds. */
export const fillPath = (endpoint: string, ...values: (string | number)[]) =>
  format(endpoint, ...values.map(toSegment));
