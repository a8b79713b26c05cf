const DOT = '%252E';

/** Puts ids and names into an endpoint. Each stays one segment of its path, whatever it holds. */
export const fillPath = (endpoint: string, ...values: (string | number)[]) =>
  endpoint.replace(/\$\{(\d)\}/g, (_, index) =>
    encodeURIComponent(values[Number(index)] ?? '')
      // Dots alone climb the path, even encoded once. Encoded twice they name nothing.
      .replace(/^\.{1,2}$/, (dots) => DOT.repeat(dots.length)),
  );
