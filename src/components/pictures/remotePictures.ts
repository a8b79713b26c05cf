import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { useFailure } from './useFailure';

/** Has a picture at hand before it is shown. What fails is fetched again then. */
export const prefetchPicture = (url: string) =>
  void Promise.resolve(Image.prefetch(url)).catch(NOOP);

/** A picture's width by its height, once that is known; never, when it cannot be loaded. */
export function useAspectRatio(url: string) {
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();
  const [hasFailed, fail] = useFailure(url);
  const known = ratios.get(url);
  useEffect(() => {
    if (!url || known || hasFailed) return;
    const keep = (width: number, height: number) => {
      if (!width || !height) return;
      ratios.set(url, width / height);
      setMeasured({ url, ratio: width / height });
    };
    Image.getSize(url, keep, fail);
  }, [url, known, hasFailed, fail]);
  return measured?.url === url ? measured.ratio : known;
}

/** A row that a list draws again has its former height at once, so that nothing below it jumps. */
const ratios = new Map<string, number>();
