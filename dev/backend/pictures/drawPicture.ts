import sharp from 'sharp';
import { drawGroup } from './drawGroup';
import { drawLogo } from './drawLogo';
import { drawProduct, drawView } from './drawProduct';
import { drawFrame, drawSpread, drawTable } from './drawStillLife';
import type { Drawing } from './findDrawing';
import { CLEAR, compose, drawMotif, drawText, type Layer, lighten, tilt } from './layers';

// Many small pictures at once: a thread each is quicker than all threads for one.
sharp.concurrency(1);

/** Smaller pictures are drawn at this size and scaled down: lettering needs room. */
const SMALLEST = 200;

type Of<Kind> = Extract<Drawing, { kind: Kind }>;

/** Products in a row, after the title. A narrow screen cuts off the right end. */
function drawBanner({ colour, title, products }: Of<'banner'>, width: number, height: number) {
  const start = height * 1.1;
  const step = (width - start) / (products.length + 0.1);
  const lettering = { width: height * 0.92, height: height * 0.5, colour };
  return compose(width, height, lighten(colour, 0.86), [
    {
      picture: drawText(title, { ...lettering, typeface: 'serif', align: 'left' }),
      x: height * 0.6,
      y: height / 2,
    },
    ...products.map((product, index) => ({
      picture: drawProduct(product, height * 0.68),
      x: start + step * (index + 0.5),
      y: height / 2,
    })),
  ]);
}

/** Motifs side by side, leaning this way and that. */
function drawScene({ colour, motifs }: Of<'scene'>, width: number, height: number) {
  const step = width / (motifs.length + 0.4);
  const side = Math.min(height * 0.66, step * 0.9);
  const layers = motifs.map((motif, index) => ({
    picture: tilt(drawMotif(motif, side), index % 2 ? 8 : -8),
    x: step * (index + 0.7),
    y: height / 2,
  }));
  return compose(width, height, lighten(colour, 0.8), layers);
}

function draw(drawing: Drawing, width: number, height: number) {
  const side = Math.min(width, height);
  const centred = (picture: Layer['picture'], ground = CLEAR) =>
    compose(width, height, ground, [{ picture, x: width / 2, y: height / 2 }]);
  switch (drawing.kind) {
    case 'product': {
      const { product, view } = drawing;
      return centred(view ? drawView(product, side, view) : drawProduct(product, side));
    }
    case 'motif':
      return centred(drawMotif(drawing.motif, side * 0.9));
    case 'swatch':
      return compose(width, height, drawing.colour, []);
    case 'banner':
      return drawBanner(drawing, width, height);
    case 'scene':
      return drawScene(drawing, width, height);
    case 'group':
      return centred(drawGroup(drawing.things, side * drawing.share));
    case 'logo':
      return centred(drawLogo(drawing, side));
    case 'table':
      return drawTable(drawing, width, height);
    case 'spread':
      return drawSpread(drawing, width, height);
    case 'frame':
      return drawFrame(drawing, width, height);
    case 'initials': {
      const box = { width: side * 0.6, height: side * 0.5 };
      return centred(drawText(drawing.initials, { ...box, typeface: 'serif' }), drawing.colour);
    }
  }
}

/** A PNG of just this size. */
export async function drawPicture(drawing: Drawing, width: number, height: number) {
  if (Math.min(width, height) >= SMALLEST) return draw(drawing, width, height);
  const larger = await draw(drawing, Math.max(width, SMALLEST), Math.max(height, SMALLEST));
  return sharp(larger).resize(width, height).png().toBuffer();
}

/** Far fewer bytes, for all that a shop window shows at once. */
export const asWebp = (picture: Buffer) =>
  sharp(picture).webp({ quality: 84, effort: 2 }).toBuffer();
