/** The content of a row of cards, with room for their shadows. */
export const CARD_ROW = { paddingLeft: 16, paddingRight: 16, paddingVertical: 8 } as const;
/** A row of cards in the middle, while all of it fits. What overflows begins at the left. */
export const CENTRED_ROW = { ...CARD_ROW, flexGrow: 1, justifyContent: 'center' } as const;
