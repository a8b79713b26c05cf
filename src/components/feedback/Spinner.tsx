import { ActivityIndicator } from 'react-native';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

/** Stands in place of a page's content while its first answer is awaited. */
export const Spinner = () => (
  <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" style={cls('mt5')} />
);
