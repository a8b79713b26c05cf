import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';

/** A picture, and where its middle goes. */
export interface Layer {
  picture: Buffer | Promise<Buffer>;
  x: number;
  y: number;
}

/** Layers are read again at once: packing them would be wasted. */
const QUICKLY = { compressionLevel: 1 };
export const CLEAR = '#00000000';

/** The layers over a ground of one colour. What sticks out is cut off. */
export async function compose(width: number, height: number, background: string, layers: Layer[]) {
  const placed = await Promise.all(
    layers.map(async ({ picture, x, y }) => {
      const fitted = sharp(await picture).resize(width, height, {
        fit: 'inside',
        withoutEnlargement: true,
      });
      const { data, info } = await fitted.raw().toBuffer({ resolveWithObject: true });
      const [left, top] = [Math.round(x - info.width / 2), Math.round(y - info.height / 2)];
      return { input: data, raw: { ...info, premultiplied: false }, left, top };
    }),
  );
  return sharp({ create: { width, height, channels: 4, background } })
    .composite(placed)
    .png({ compressionLevel: 3 })
    .toBuffer();
}

const pixels = (length: number) => Math.max(1, Math.round(length));
const channelsOf = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** '#2F6FB5' with so much white in it. */
export const lighten = (colour: string, white: number) =>
  `rgb(${channelsOf(colour)
    .map((part) => Math.round(part + (255 - part) * white))
    .join()})`;

const MOTIFS = join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets');

/** The files are named by code points, some with "-fe0f" at the end. */
function motifFile(motif: string) {
  const name = motif.codePointAt(0)!.toString(16);
  const plain = join(MOTIFS, `${name}.webp`);
  return existsSync(plain) ? plain : join(MOTIFS, `${name}-fe0f.webp`);
}

/** Red, green and blue together, where the cloth of a shirt or a sock is lit. */
const CLOTH = 520;

/** An emoji; with a `dye`, in shades of that colour alone. */
export async function drawMotif(motif: string, side: number, dye?: string) {
  const picture = sharp(motifFile(motif)).resize(pixels(side));
  if (dye) {
    const [red, green, blue] = channelsOf(dye).map((part) => part / CLOTH);
    const shade = (share = 0): [number, number, number] => [share, share, share];
    picture.recomb([shade(red), shade(green), shade(blue)]);
  }
  return picture.png(QUICKLY).toBuffer();
}

export const FONTS = join(__dirname, '../../../public/fonts');
const TYPEFACES = {
  serif: { fontfile: join(FONTS, 'Claremont_Regular.ttf'), font: 'Fraunces' },
  sans: { fontfile: join(FONTS, 'Vozaz_Semibold.ttf'), font: 'Figtree' },
};

/** Of the font's size, on average. */
const LETTER_WIDTH = 0.55;

interface Lettering {
  width: number;
  height: number;
  typeface: keyof typeof TYPEFACES;
  colour?: string;
  align?: 'left' | 'centre';
}

/** The size at which words fill a box, on one line or two. A guess: sharp's own fitting takes far longer. */
function fontSize(words: string, { width, height }: Lettering) {
  const longestWord = Math.max(...words.split(' ').map(({ length }) => length));
  const sizeFor = (letters: number) => width / (letters * LETTER_WIDTH);
  const onOneLine = Math.min(height * 0.75, sizeFor(words.length));
  const onTwo = Math.min(height * 0.42, sizeFor(Math.max(longestWord, words.length * 0.65)));
  return pixels(Math.max(onOneLine, onTwo));
}

export function drawText(words: string, lettering: Lettering) {
  const { width, typeface, colour = 'white', align = 'centre' } = lettering;
  const { font, fontfile } = TYPEFACES[typeface];
  const escaped = words.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
  const text = {
    text: `<span foreground="${colour}">${escaped}</span>`,
    font: `${font} ${fontSize(words, lettering)}`,
    fontfile,
    width: pixels(width),
    align,
    rgba: true,
  };
  return sharp({ text }).png(QUICKLY).toBuffer();
}

export const tilt = async (picture: Layer['picture'], degrees: number) =>
  sharp(await picture)
    .rotate(degrees, { background: CLEAR })
    .png(QUICKLY)
    .toBuffer();

/** SVG shapes on a grid that is `across` units wide. */
export const drawShapes = (width: number, height: number, across: number, shapes: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${across} ${(across * height) / width}">${shapes}</svg>`,
  );

/** Blurred while it is small, which is far quicker. */
export async function shadowOf(picture: Buffer, width: number, height: number) {
  const small = await sharp(picture).resize(160).blur(1.2).png(QUICKLY).toBuffer();
  return sharp(small)
    .resize(width, height, { fit: 'fill', kernel: 'linear' })
    .linear([0, 0, 0, 0.24], [60, 30, 10, 0])
    .png(QUICKLY)
    .toBuffer();
}
