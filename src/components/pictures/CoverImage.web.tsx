import { type ImageURISource, View } from 'react-native';
import type * as phone from './CoverImage';

/** The usual picture is a background in a browser, and nothing on the screen answers while a large one is decoded. */
export const CoverImage: typeof phone.CoverImage = ({ source, accessibilityLabel, ...props }) => (
  <View {...props}>
    <img
      src={(source as ImageURISource).uri}
      alt={accessibilityLabel ?? ''}
      decoding="async"
      draggable={false}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  </View>
);
