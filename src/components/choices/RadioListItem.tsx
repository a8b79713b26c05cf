import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import type { IconName } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { SelectedIndicator } from './SelectedIndicator';

interface RadioListItemProps<Result> {
  title?: string;
  /** Stands in the place of the title. */
  children?: ReactNode;
  subtitle?: string;
  selected: boolean;
  onPress: (result: Result) => void;
  /** What `onPress` is called with. */
  onPressResult?: Result;
  disabled?: boolean;
  /** The mark of the chosen row. */
  name?: IconName;
  size?: number;
  topAligned?: boolean;
  /** Puts the mark behind the text, at the end of the row. */
  rightAligned?: boolean;
  numberOfLines?: number;
  a11yLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One of several choices. */
export function RadioListItem<Result = undefined>({
  title,
  children,
  subtitle,
  selected,
  onPress,
  onPressResult,
  disabled = false,
  name,
  size,
  topAligned = false,
  rightAligned = false,
  numberOfLines,
  a11yLabel,
  testID,
  style,
}: RadioListItemProps<Result>) {
  const mark = (
    <SelectedIndicator
      {...{ name, size, disabled, selected }}
      style={!rightAligned && cls('mh1')}
    />
  );
  return (
    <Touchable
      role="radio"
      {...{ selected, disabled, testID }}
      aria-label={a11yLabel}
      style={[cls('jcc'), { minHeight: 44 }, style]}
      onPress={() => onPress(onPressResult as Result)}
    >
      <View style={cls(topAligned ? 'flx-row aifs' : 'flx-row aic')}>
        {!rightAligned && mark}
        {children ?? (
          <Text numberOfLines={numberOfLines} style={[cls('flx-i f_b1 GREY_9'), { minWidth: 0 }]}>
            {title}
          </Text>
        )}
        {rightAligned && <View style={{ marginLeft: 'auto' }}>{mark}</View>}
      </View>
      {!!subtitle && (
        <Text style={[cls('f_b3 GREY_8'), !rightAligned && cls('pl4')]}>{subtitle}</Text>
      )}
    </Touchable>
  );
}
