import type { StyleProp, ViewStyle } from 'react-native';

/** The place of the invitation to refer friends, among a customer's offers. `style` is its width and its gap. It draws nothing yet. */
export const ReferralCard = (_props: { style?: StyleProp<ViewStyle> }) => null;
