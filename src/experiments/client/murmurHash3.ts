const rotate = (value: number, bits: number) => (value << bits) | (value >>> (32 - bits));
const scramble = (block: number) => Math.imul(rotate(Math.imul(block, 0xcc9e2d51), 15), 0x1b873593);

/** MurmurHash3 for x86, 32 bits, seed 0. The text has one byte for each character. */
export function murmurHash3(text: string) {
  const byteAt = (index: number) => text.charCodeAt(index) & 0xff; // 0 after the end
  let hash = 0;
  for (let i = 0; i < text.length; i += 4) {
    const block = byteAt(i) | (byteAt(i + 1) << 8) | (byteAt(i + 2) << 16) | (byteAt(i + 3) << 24);
    hash ^= scramble(block);
    const isWhole = i + 4 <= text.length;
    if (isWhole) hash = Math.imul(rotate(hash, 13), 5) + 0xe6546b64;
  }
  hash ^= text.length;
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return (hash ^ (hash >>> 16)) >>> 0;
}
