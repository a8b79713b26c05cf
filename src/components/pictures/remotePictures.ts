import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Has a picture at hand before it is shown. What fails is fetched again then. */
export const prefetchPicture = (url: string) =>
  void Promise.resolve(Image.prefetch(url)).catch(NOOP);

/** A picture's width by its height, once that is known; never, when it cannot be loaded. */
export function useAspectRatio(url: string) {
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();
  const known = ratios.get(url);
  useEffect(() => {
    if (!url || known) return;
    const keep = (width: number, height: number) => {
      if (!width || !height) return;
      ratios.set(url, width / height);
      setMeasured({ url, ratio: width / height });
    };
    Image.getSize(url, keep, NOOP);
  }, [url, known]);
  return measured?.url === url ? measured.ratio : known;
}

/** A row that a list draws again has its former height at once, so that nothing below it jumps. */
const ratios = new Map<string, number>();
