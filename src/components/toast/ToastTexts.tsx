import { View } from 'react-native';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';

interface ToastTextsProps {
  title: string;
  subtitle?: string;
  /** The subtitle takes as many lines as it needs. */
  isLong?: boolean;
}

/** The words beside a toast's picture, a line each. */
export const ToastTexts = ({ title, subtitle, isLong }: ToastTextsProps) => (
  <View style={cls('flx-i')}>
    <Text numberOfLines={1} style={cls('f_c2 WHITE')}>
      {title}
    </Text>
    {!!subtitle && (
      <Text numberOfLines={isLong ? undefined : 1} style={cls('mt1 f_b3 WHITE')}>
        {subtitle}
      </Text>
    )}
  </View>
);
