/** The sentence, ready to be followed by another. */
export const addPeriodIfNeeded = (sentence?: string | null) =>
  sentence ? sentence + (sentence.endsWith('.') ? ' ' : '. ') : '';

/** One text for the screen reader, which pauses at each period. */
export const formatStatementsForA11y = (statements: (string | null | undefined)[]) =>
  statements.map(addPeriodIfNeeded).join('').trim();
