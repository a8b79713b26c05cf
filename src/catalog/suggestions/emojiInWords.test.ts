import { emojiInWords } from './emojiInWords';

test.each([
  ['🥑 toast', 'avocado toast'],
  ['\u{1F336}\uFE0F', 'hot pepper'],
  ['\u{1F336}', 'hot pepper'],
  ['\u2615\uFE0F', 'coffee'],
  ['👨‍🍳', 'male-cook'],
  [':ice_cream:', 'ice cream'],
  ['Blue Barn® 2% * #1', 'Blue Barn® 2% * #1'],
])('%s is asked for as "%s"', (typed, asked) => expect(emojiInWords(typed)).toBe(asked));
