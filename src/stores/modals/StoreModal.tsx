import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { Heading } from '../../components/text/Heading';
import { Image } from '../../components/pictures/Image';
import { Modal, type ModalProps } from '../../components/overlays/Modal';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

interface StoreModalProps extends Pick<ModalProps, 'ref' | 'allowEscape'> {
  picture: ImageSourcePropType;
  aspectRatio: number;
  /** Lie over the picture. */
  logos: ReactNode;
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
}

/** A card that shows stores and says something of them. */
export const StoreModal = ({
  picture,
  aspectRatio,
  logos,
  title,
  text,
  children,
  ...props
}: StoreModalProps) => (
  <Modal {...props} hideCloseButton useKeyboardAwareScrollView cardStyle={{ width: 480 }}>
    <View style={[cls('jcc'), { aspectRatio }]}>
      <Image source={picture} style={cls('absolute-fill wp100 hp100 rm-cover')} />
      {logos}
    </View>
    <View style={cls('gutter aic')}>
      <Heading level={2} style={cls('tc mt2')}>
        {title}
      </Heading>
      <Text style={cls('f_b1 GREY_9 tc mt1 mb3')}>{text}</Text>
      <View style={[cls('wp100'), { maxWidth: 343 }]}>{children}</View>
    </View>
  </Modal>
);
