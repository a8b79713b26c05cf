import emojiByName from 'emoji-name-map/lib/datasource.json';

const NAMES = new Map(Object.entries(emojiByName).map(([name, emoji]) => [emoji, name]));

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
  text
    .replace(ANY_EMOJI, (emoji) => NAMES.get(emoji)!)
    .replaceAll(':', '')
    .replaceAll('_', ' ');
