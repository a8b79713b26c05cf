/** What the box shows of a stored value, and what is stored of a text in the box. */
export interface InputMask {
  mask: (value: string) => string;
  unMask: (text: string) => string;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');
export const emailMaskType: InputMask = { mask: withoutBlanks, unMask: withoutBlanks };

/** Ten digits at most. Address books and browsers write numbers in many ways, often with the country's 1. */
const phoneDigits = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^1(?=\d{10}$)/, '')
    .slice(0, 10);

export const phoneMaskType: InputMask = {
  mask(value) {
    const [, area, exchange, line] = /^(\d{0,3})(\d{0,3})(\d*)$/.exec(phoneDigits(value))!;
    return exchange ? `(${area}) ${exchange}${line && `-${line}`}` : area!;
  },
  unMask: phoneDigits,
};

/**
 * Where the caret goes when a mask has rewritten the text: as many characters follow as before, not
 * counting what the mask itself puts between digits. There it stands at the side from which the next
 * key reaches a digit: before it for the Delete key, else behind it.
 */
export function caretAfterMask(typed: string, caret: number, shown: string, forwards = false) {
  const own = (text: string) => text.replace(/[a-z]/i.test(shown) ? /\s/g : /\D/g, '');
  const excess = Math.max(0, own(typed).length - own(shown).length);
  const cutOff = own(typed).endsWith(own(shown)) ? 0 : excess;
  const following = Math.max(0, own(typed.slice(caret)).length - cutOff);
  let position = shown.length;
  while (position > 0 && own(shown.slice(position - 1)).length <= following) position--;
  if (forwards) while (position < shown.length && !own(shown[position]!)) position++;
  return position;
}
