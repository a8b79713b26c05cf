import {
  type ImageSourcePropType,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { WINDOW } from '../../config/WINDOW';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Image } from '../pictures/Image';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';

interface EmptyStateProps {
  text: string;
  /** 1 where the text is all that names the screen. */
  headingLevel?: 1 | 2;
  subText?: string;
  image?: ImageSourcePropType;
  /** Without a text there is no button. */
  actionButtonText?: string;
  actionButtonOnPress?: () => void;
  actionButtonTestID?: string;
  actionButtonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands where there is nothing to show, and says what to do about it. */
export const EmptyState = ({
  text,
  headingLevel = 2,
  subText,
  image,
  actionButtonText,
  actionButtonOnPress,
  actionButtonTestID,
  actionButtonStyle,
  style,
  testID,
}: EmptyStateProps) => (
  <View testID={testID} style={[cls('ass'), style]}>
    {image && <Picture source={image} />}
    <Text role="heading" aria-level={headingLevel} style={cls('tc f_ft1 GREY_9')}>
      {text}
    </Text>
    {!!subText && <Text style={cls('tc f_b1 GREY_9')}>{subText}</Text>}
    {!!actionButtonText && (
      <View style={cls('flx-row jcc mt3')}>
        <PrimaryButton
          text={actionButtonText}
          onPress={actionButtonOnPress}
          testID={actionButtonTestID}
          style={[cls('mt2 ph3 br2'), isTablet ? cls('w7') : { width: 'auto' }, actionButtonStyle]}
        />
      </View>
    )}
  </View>
);

/** In a low window it would leave no room for the texts. */
function Picture({ source }: { source: ImageSourcePropType }) {
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  return (
    <View style={cls(isLow ? 'aic pb2' : 'aic pb4')}>
      <Image
        source={source}
        style={[cls('rm-contain max-wp100'), isLow ? SMALL_PICTURE : PICTURE]}
      />
    </View>
  );
}

const LOW_WINDOW = 480;
const SMALL_PICTURE = { width: 160, height: 96 };
// By the shorter side: the app may have started on a device held sideways.
const SIDE = Math.min(WINDOW.WIDTH, WINDOW.HEIGHT);
const PICTURE = {
  width: Math.min((310 / 375) * SIDE, 500),
  height: Math.min((175 / 310) * SIDE, 413),
};
