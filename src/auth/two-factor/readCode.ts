const LENGTH = 6;
export const isComplete = (code: string) => code.length === LENGTH;

/**
 * The code in a text that was typed or pasted, with blanks or not, into a field that held `before`. A key
 * beyond the last digit does nothing, unless the code was refused: then it begins the next one.
 */
export function readCode(text: string, before: string, wasRefused: boolean) {
  const digits = text.replace(/\D/g, '');
  if (digits.length <= LENGTH) return digits;
  if (wasRefused) return digits.slice(LENGTH).slice(-LENGTH);
  const isOneKey = isComplete(before) && digits.length === LENGTH + 1;
  return isOneKey ? before : digits.slice(-LENGTH);
}
