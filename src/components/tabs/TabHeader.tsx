import { Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { RING_INSIDE } from '../theme/RING_INSIDE';

interface TabHeaderProps {
  tabIndex: number;
  isActiveTab: boolean;
  scrollToPage: (index: number) => void;
  title: string;
  subtitle?: string;
  asSegmentControl?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  isLast?: boolean;
}

export function TabHeader({
  tabIndex,
  isActiveTab,
  scrollToPage,
  title,
  subtitle,
  asSegmentControl = false,
  accessibilityLabel,
  style,
  textStyle,
  testID,
  isLast = false,
}: TabHeaderProps) {
  const color = asSegmentControl
    ? cls(isActiveTab ? 'WHITE' : 'GREY_9')
    : cls(isActiveTab ? 'GREY_9' : 'GREY_6');
  return (
    <Touchable
      role="tab"
      selected={isActiveTab}
      tabIndex={Platform.OS === 'web' && !isActiveTab ? -1 : undefined} // arrow keys lead there
      aria-label={format(TEXT.TAB_COMPONENT_HEADER_ARIA_LABEL, accessibilityLabel || title)}
      testID={testID}
      style={[cls('flx-i jcc aic br2'), RING_INSIDE, !isLast && cls('mr2'), style]}
      onPress={() => scrollToPage(tabIndex)}
    >
      <Text style={[cls('f_bt1 tc'), color, textStyle]}>{title}</Text>
      {!!subtitle && (
        <Text numberOfLines={1} style={[cls('f_b2'), color, textStyle]}>
          {subtitle}
        </Text>
      )}
    </Touchable>
  );
}

/** The row cuts off what lies outside of it. */
