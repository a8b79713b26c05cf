import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { Image } from '../../components/Image';
import { cls } from '../../components/theme/classes';

/** A picture as wide as its card, with logos over it. */
export const ModalPicture = ({
  source,
  aspectRatio,
  children,
}: {
  source: ImageSourcePropType;
  aspectRatio: number;
  children: ReactNode;
}) => (
  <View style={[cls('jcc'), { aspectRatio }]}>
    <Image source={source} style={cls('absolute-fill wp100 hp100 rm-cover')} />
    {children}
  </View>
);
