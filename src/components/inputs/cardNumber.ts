const isNumber = (text: string) => /^\d+$/.test(text);

export const isAmex = (text: string) => /^3[47]/.test(text);
export const isDinersClub = (text: string) => /^3(0[0-59]|[689])/.test(text);

export function isValidCardLength(text: string) {
  if (!isNumber(text)) return false;
  return text.length === (isAmex(text) ? 15 : isDinersClub(text) ? 14 : 16);
}

/** Does the last digit fit the others? Every second digit from the right counts double. */
export function isLuhnNumber(text: string) {
  if (!isNumber(text) || !Number(text)) return false;
  const sum = text
    .split('')
    .reverse()
    .reduce((total, digit, i) => {
      const counted = Number(digit) * (i % 2 ? 2 : 1);
      return total + (counted > 9 ? counted - 9 : counted);
    }, 0);
  return sum % 10 === 0;
}
