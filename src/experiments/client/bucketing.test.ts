/*
 * Pins the hash and the split into variants to fixed numbers, because the server must reach the
 * same variant from the same hash.
 */
import { variantAt } from './calcVariation';
import { murmurHash3 } from './murmurHash3';

test.each([
  ['', 0],
  ['\0', 0x514e28b7],
  ['!C', 0xa0f7b07a],
  ['!Ce', 0x7e4a8634],
  ['!Ce\x87', 0xf55b516b],
  ['test', 0xba6bd213],
  ['Hello, world!', 0xc0363e43],
  ['The quick brown fox jumps over the lazy dog', 0x2e4ff723],
])('the hash of %j is the published one', (text, hash) => {
  expect(murmurHash3(text)).toBe(hash);
});

/**
 * Divided by two slots this gives 2147483647.5, so `HALF` is the last hash of slot 0 and `HALF +
 * 1` the first of slot 1. The upper bound is exclusive, which leaves `HIGHEST` itself without a
 * variant.
 */
const HIGHEST = 0xffffffff;
const HALF = 0x7fffffff;
test.each([
  // hash version, share, variants beside 0, hash -> variant
  [2, 1, 1, HALF, 0],
  [2, 1, 1, HALF + 1, 1],
  [2, 1, 1, HIGHEST, undefined],
  [2, 0.5, 1, 0x3fffffff, 0],
  [2, 0.5, 1, 0x40000000, undefined],
  [2, 0.5, 1, 0x80000000, 1],
  [2, 0.5, 1, 0xc0000000, undefined],
  [2, 1, 0, 5, 1],
  [2, 0, 0, 0, undefined],
  [1, 1, 0, 5, 0],
  [1, 0.5, 1, 0x3fffffff, 0],
  [1, 0.5, 1, 0x40000000, 1],
  [1, 0.5, 1, 0x80000000, undefined],
  // Two hashes that change their variant with the order of the sums.
  [1, 0.08, 5, 286331153, 5],
  [1, 0.56, 5, 2004318071, 4],
])(
  'version %i, share %d, %i variants: %i falls into %p',
  (version, share, variants, hash, variant) => {
    expect(variantAt(hash, share, variants, version)).toBe(variant);
  },
);
