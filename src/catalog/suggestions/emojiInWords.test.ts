import { emojiInWords } from './emojiInWords';

test.each([
  ['🥑 toast', 'avocado toast'],
  ['🌶️', 'hot pepper'],
  ['👨‍🍳', 'male-cook'],
  [':ice_cream:', 'ice cream'],
  ['Blue Barn® 2% * #1', 'Blue Barn® 2% * #1'],
])('%s is asked for as "%s"', (typed, asked) => expect(emojiInWords(typed)).toBe(asked));
