import { Text } from '../text/Text';
import { cls } from '../theme/classes';

/** Lies on the top edge of a box. The box itself carries the spoken name. */
export const FloatingLabel = ({ text, color }: { text: string; color: 'RED' | 'GREY_6' }) => (
  <Text
    aria-hidden
    numberOfLines={1}
    pointerEvents="none"
    style={[cls(`absolute left-2 top-0 ph1 bg-WHITE f_b3 ${color}`), { maxWidth: '90%' }]}
  >
    {text}
  </Text>
);
