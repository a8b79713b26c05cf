import { CLEAR, compose, drawMotif, drawShapes, drawText } from './layers';

export interface Logo {
  name: string;
  colour: string;
  motif: string;
  /** Neighbouring numbers give different outlines. */
  shape: number;
}

const scallops = Array.from({ length: 19 }, (_, index) => {
  const angle = (index * Math.PI) / 9;
  return `${50 + 42 * Math.cos(angle)} ${50 + 42 * Math.sin(angle)}`;
});

/** On a square of 100. */
const OUTLINES = [
  'M50 4l38 20q4 2 4 7v38q0 5-4 7L54 94q-4 2-8 0L12 76q-4-2-4-7V31q0-5 4-7z',
  'M30 6h40q24 0 24 24v40q0 24-24 24H30Q6 94 6 70V30Q6 6 30 6z',
  'M4 50a46 46 0 0 1 92 0 46 46 0 0 1-92 0z',
  'M50 4l29 13 13 25v46q0 5-5 5H13q-5 0-5-5V42l13-25z',
  'M8 47a42 42 0 0 1 84 0v39q0 7-7 7H15q-7 0-7-7z',
  `M${scallops.join('A8.5 8.5 0 0 1 ')}z`,
];
const CREAM = '#fffaf0';

/** A badge in the brand's colour, with its emoji above its name. */
export function drawLogo({ name, colour, motif, shape }: Logo, side: number) {
  const outline = OUTLINES[shape % OUTLINES.length]!;
  const badge = `<path d="${outline}" fill="${colour}"/>
    <path d="${outline}" fill="none" stroke="${CREAM}" stroke-opacity=".6" transform="translate(4.5 4.5) scale(.91)"/>
    <circle cx="50" cy="37" r="19" fill="${CREAM}"/>`;
  const lettering = { width: side * 0.66, height: side * 0.19, colour: CREAM };
  return compose(side, side, CLEAR, [
    { picture: drawShapes(side, side, 100, badge), x: side / 2, y: side / 2 },
    { picture: drawMotif(motif, side * 0.29), x: side / 2, y: side * 0.37 },
    { picture: drawText(name, { ...lettering, typeface: 'serif' }), x: side / 2, y: side * 0.67 },
  ]);
}
