import { Platform } from 'react-native';
import { COLORS } from '../theme/colors';

/** The frame grows inwards, so that the text stays where it is. */
export const frame = (isFocused: boolean, isWrong = false) => ({
  borderColor: COLORS[isWrong ? 'RED' : isFocused ? 'TEAL' : 'GREY_6'],
  borderWidth: isFocused ? 2 : 1,
  padding: isFocused ? 0 : 1,
});

/** The frame of a field that cannot be edited. */
export const LOCKED = {
  ...frame(false),
  borderColor: COLORS.GREY_3,
  backgroundColor: COLORS.GREY_05,
};

export const selectionColor = (isFailing = false) =>
  COLORS[Platform.OS !== 'ios' ? 'BLUE' : isFailing ? 'ORANGE_DARK' : 'TEAL_DARK'];

/** In a browser the focus ring would lie inside the frame, which shows the focus already. */
export const NO_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;
