import emojiByName from 'emoji-name-map/lib/datasource.json';
import { plainTerm } from '../plainTerm';

const NAMES = new Map(Object.entries(emojiByName).map(([name, emoji]) => [plainTerm(emoji), name]));
// They stand in the names of brands.
for (const sign of '©®™') NAMES.delete(sign);

// The longest first: a family is made of people. The keycap with the star is the only one that needs an escape.
const ANY_EMOJI = new RegExp(
  [...NAMES.keys()]
    .sort((one, other) => other.length - one.length)
    .join('|')
    .replaceAll('*', '\\*'),
  'g',
);

/** "🥛" is "glass of milk". Colons go and underscores become blanks everywhere, so a typed ":ice_cream:" counts too. */
export const emojiInWords = (text: string) =>
  plainTerm(text)
    .replace(ANY_EMOJI, (emoji) => NAMES.get(emoji)!)
    .replaceAll(':', '')
    .replaceAll('_', ' ');
