import { SIZE_A11Y_WORDS } from './SIZE_A11Y_WORDS';

/** A size as a screen reader should say it: "6 x 12 oz" is "6 by 12 ounces". */
export function createSizeA11yLabel(size = '') {
  if (typeof size !== 'string') return size; // the server's word for "none" is null
  if (!size.includes(' ')) return speakWord(size);
  return size
    .split(size.includes(',') ? ',' : ';')
    .map((part) => speakPart(part.trim()))
    .join(', ');
}

/** The first word alone decides between singular and plural. */
function speakPart(part: string) {
  const [first = '', ...rest] = part.split(' ');
  if (!rest.length) return speakWord(first);
  const amount = speakAmount(first);
  const isPlural = /-|or more|approximately/.test(amount) || Number(amount) > 1;
  return [amount, ...rest.map((word) => speakWord(word, isPlural))].join(' ');
}

function speakAmount(word: string) {
  const spoken = SIZE_A11Y_WORDS.get(word);
  if (typeof spoken === 'string') return spoken;
  const number = parseFloat(word.replace(/[~+]/, ''));
  if (word.includes('-') || Number.isNaN(number)) return word;
  if (word.includes('~')) return `${speakWord('~')} ${number}`;
  return word.includes('+') ? `${number} ${speakWord('+')}` : word;
}

function speakWord(word: string, isPlural = false) {
  const spoken = SIZE_A11Y_WORDS.get(word) ?? word;
  return typeof spoken === 'string' ? spoken : spoken[isPlural ? 1 : 0]!;
}
