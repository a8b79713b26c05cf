/** As wide as a phone; on a tablet a column in the middle. */
export const sheetWidth = () =>
  ({ width: '100%', maxWidth: isTablet ? 532 : undefined, alignSelf: 'center' }) as const;
export const ROUND_TOP = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };
