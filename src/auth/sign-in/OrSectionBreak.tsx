import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

/** "or", between two lines. */
export const OrSectionBreak = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[cls('flx-row asc aic jcc wp100'), ROW, style]}>
    <View style={[cls('bg-GREY_4'), HAIRLINE]} />
    <Text style={cls('f_b2 GREY_6 mh3')}>or</Text>
    <View style={[cls('bg-GREY_4'), HAIRLINE]} />
  </View>
);
const ROW = { maxWidth: 500 };
const HAIRLINE = { width: '28%', height: StyleSheet.hairlineWidth } as const;
