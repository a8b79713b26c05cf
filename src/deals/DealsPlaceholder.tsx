import { ActivityIndicator, View } from 'react-native';
import { cls } from '../components/theme/classes';
import { COLORS } from '../components/theme/colors';

/** Fills a page of the deals until its content can be drawn. */
export const DealsPlaceholder = () => (
  <View style={cls('flx-i jcc aic layer_0')}>
    <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" />
  </View>
);
