import { useWindowDimensions, View } from 'react-native';
import {
  type ActionButtonProps,
  BaseActionButton,
} from '../../components/buttons/BaseActionButton';
import { BackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { Icon, type IconName } from '../../components/icons/Icon';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Color } from '../../components/theme/colors';

interface SSOButtonProps extends Omit<ActionButtonProps, 'children'> {
  image: IconName;
  text: string;
  color: Color;
}

/** Opens an account elsewhere: its logo at the left edge, the text in the middle where there is room. */
export function SSOButton({ image, text, color, style, ...props }: SSOButtonProps) {
  const isNarrow = useWindowDimensions().width < 350;
  return (
    <BaseActionButton
      {...props}
      style={[cls(`bg-${color}`), isTablet && cls('asc wp100'), isNarrow && BESIDE_LOGO, style]}
    >
      {({ pressed }) => (
        <>
          <BackgroundOverlay isPressed={pressed} />
          <View style={cls('absolute left-0 top-0 bottom-0 ar-1 jcc aic')}>
            <Icon name={image} size={24} color="WHITE" />
          </View>
          <Text style={cls('f_bt1 WHITE')}>{text}</Text>
        </>
      )}
    </BaseActionButton>
  );
}
const BESIDE_LOGO = { justifyContent: 'flex-start', paddingLeft: 56 } as const;
