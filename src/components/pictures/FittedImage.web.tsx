import type { ImageURISource } from 'react-native';
import type * as phone from './FittedImage';

/** One element that the browser decodes beside the thread, in place of three and two more renders. */
export const FittedImage: typeof phone.FittedImage = ({
  source,
  inset = '0%',
  onLoad,
  onError,
}) => (
  <img
    loading="lazy" // before its address, or some browsers do not wait
    src={(source as ImageURISource).uri}
    alt=""
    decoding="async"
    draggable={false}
    onLoad={onLoad}
    onError={onError}
    style={{ ...WHOLE_BOX, padding: inset }}
  />
);
const WHOLE_BOX = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  boxSizing: 'border-box',
  objectFit: 'contain',
} as const;
