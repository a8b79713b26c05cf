import { View } from 'react-native';
import { onDoubleTap } from '../../components/accessibility/onDoubleTap';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { useOneShot } from '../../components/hooks/useOneShot';
import { WithIndicator } from '../../components/icons/WithIndicator';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Color } from '../../components/theme/colors';

interface BalanceProps {
  value: string;
  caption: string;
  /** Without one there is nothing to do yet. */
  buttonText?: string;
  buttonLabel?: string;
  onPress?: () => void;
  /** Something about it wants to be looked at. */
  dot?: Color;
}

/** What the customer has of one thing. A phone's screen reader takes it as one element, which its double tap opens. */
export function Balance({ value, caption, buttonText, buttonLabel, onPress, dot }: BalanceProps) {
  const open = useOneShot(onPress);
  return (
    <View
      accessible
      {...(buttonText && onDoubleTap(open, buttonLabel))}
      style={[cls('flx-i aic gutter'), cls(buttonText ? 'jcsb' : 'jcfs')]}
    >
      <WithIndicator showIndicator={!!dot} indicatorStyle={dot && [cls(`bg-${dot}`), BESIDE_VALUE]}>
        <Text style={cls('f_t2 GREY_9 tc')}>{value}</Text>
      </WithIndicator>
      <Text style={cls('f_b2 GREY_6 tc mb2')}>{caption}</Text>
      {buttonText && (
        <PillButton
          type={BUTTON_VARIANTS.TERTIARY}
          text={buttonText}
          accessibilityLabel={buttonLabel}
          onPress={open}
        />
      )}
    </View>
  );
}
const BESIDE_VALUE = { right: -14, top: 0 };
