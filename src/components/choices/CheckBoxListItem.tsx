import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import type { Color } from '../theme/colors';
import { FONTS } from '../theme/typography';

interface CheckBoxListItemProps<Result> {
  title: string;
  checked: boolean;
  onPress: (result: Result) => void;
  /** What `onPress` is called with. */
  onPressResult?: Result;
  iconProps?: { color?: Color; size?: number };
  a11yLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}
const TOO_LONG_FOR_ONE_LINE = 30;

/** One of several choices that go together. */
export function CheckBoxListItem<Result = undefined>({
  title,
  checked,
  onPress,
  onPressResult,
  iconProps: { color = 'TEAL', size = 22 } = {},
  a11yLabel,
  testID,
  style,
}: CheckBoxListItemProps<Result>) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={a11yLabel}
      testID={testID}
      style={[cls('flx-row aic'), { minHeight: 44 }, style]}
      onPress={() => onPress(onPressResult as Result)}
    >
      <Icon
        name={checked ? 'check_box_filled' : 'check_box'}
        color={checked ? color : 'GREY_6'}
        size={size}
        style={{ marginHorizontal: 5 }}
      />
      <Text
        numberOfLines={title.length < TOO_LONG_FOR_ONE_LINE ? 1 : 2}
        style={[cls('flx-i ml2 f_b1 GREY_6'), checked && [cls('GREY_9'), FONTS.vozazSemibold]]}
      >
        {title}
      </Text>
    </Touchable>
  );
}
