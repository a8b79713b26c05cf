import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, useWindowDimensions, View } from 'react-native';
import { Modal, type ModalProps, SHARE_OF_WINDOW } from '../../components/overlays/Modal';
import { Image } from '../../components/pictures/Image';
import { whileShown } from '../../components/screen/whileShown';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

interface StoreModalProps extends Pick<ModalProps, 'ref' | 'allowEscape'> {
  picture: ImageSourcePropType;
  aspectRatio: number;
  /** Lie over the picture, and shrink with it. */
  logos: ReactNode;
  /** Lies in a corner of the picture. */
  closeButton?: ReactNode;
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
}
const WIDTH = 480;
const LEAST_PICTURE_HEIGHT = 56;
/** What two rows of logos need. */
const LOGOS_HEIGHT = 160;

/** A card that shows stores and says something of them. In a low window the picture gives way to the buttons. */
export function StoreModal({
  picture,
  aspectRatio,
  logos,
  closeButton,
  title,
  text,
  children,
  ...props
}: StoreModalProps) {
  const window = useWindowDimensions();
  const [lowerHeight, setLowerHeight] = useState(0);
  const wholeHeight = Math.min(WIDTH, window.width * SHARE_OF_WINDOW) / aspectRatio;
  const room = window.height * SHARE_OF_WINDOW - lowerHeight;
  const height = Math.floor(Math.max(LEAST_PICTURE_HEIGHT, Math.min(wholeHeight, room)));
  const scale = Math.min(1, height / LOGOS_HEIGHT);
  return (
    <Modal {...props} hideCloseButton useKeyboardAwareScrollView cardStyle={{ width: WIDTH }}>
      <View style={[cls('jcc ovh'), { height }]}>
        <Image source={picture} style={cls('absolute-fill wp100 hp100 rm-cover')} />
        <View style={{ transform: [{ scale }] }}>{logos}</View>
        {closeButton}
      </View>
      <View
        style={cls('gutter aic')}
        onLayout={whileShown((lower) => setLowerHeight(lower.height))}
      >
        <Heading level={2} style={cls('tc mt2')}>
          {title}
        </Heading>
        <Text style={cls('f_b1 GREY_9 tc mt1 mb3')}>{text}</Text>
        <View style={[cls('wp100'), { maxWidth: 343 }]}>{children}</View>
      </View>
    </Modal>
  );
}
