/*
 * Draws the outlined button with a label and scissors that both coupon screens use to clip. The
 * press goes through `useOneShot` before it reaches the caller's `onPress`. That is a hook, though
 * it stands inside the JSX, so it must stay where each render reaches it. The caller's `style`
 * comes last and can override the look.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

interface ClipButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a coupon that is still to be cut out. */
export const ClipButton = ({ onPress, style }: ClipButtonProps) => (
  <TouchableBackgroundOverlay
    aria-label={TEXT.CLIP_BUTTON_TEXT}
    style={[cls('flx-row aic jcc ph3 ba bd br2 b--ORANGE_6'), { minHeight: 48 }, style]}
    onPress={useOneShot(onPress)}
  >
    <Text style={cls('f_bt1 ORANGE_6 mr2')}>{TEXT.CLIP_BUTTON_TEXT}</Text>
    <View style={MIRRORED}>
      <Icon name={ICONS.SCISSORS} size={24} color="ORANGE_6" />
    </View>
  </TouchableBackgroundOverlay>
);
/**
 * A negative horizontal scale flips the scissors left to right without changing their size.
 */
const MIRRORED = { transform: [{ scaleX: -1 }] };
