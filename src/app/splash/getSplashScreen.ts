import { COLORS } from '../../components/theme/colors';
import { WORDMARK } from './wordmark';

const FIRST_FRAME = 21;
/** The foremost card begins two frames late, and takes 24. */
const LAST_FRAME = FIRST_FRAME + 26;
const CARD = { width: 820, height: 360, corner: 56 };
const fixed = (k: number | number[]) => ({ a: 0, k });

/** Cards in the brand's colours rise through the screen, the name on the foremost. All are gone within a second. */
export function getSplashScreen(width = 1080, height = 1920) {
  const horizontal = width / 1080;
  const vertical = height / 1920;
  const size = Math.min(horizontal, vertical); // one for both directions, or the name is distorted
  const outside = (CARD.height + 100) * size;

  const layer = ({ begin, turn, scale }: { begin: number; turn: number; scale: number }) => ({
    ddd: 0,
    sr: 1,
    ip: FIRST_FRAME,
    op: begin + 24,
    st: 0,
    bm: 0,
    ao: 0,
    ks: {
      o: fixed(100),
      r: fixed(turn),
      a: fixed([0, 0, 0]),
      s: fixed([100 * size * scale, 100 * size * scale, 100]),
      p: {
        a: 1,
        k: [
          { t: begin, ...arriving, s: [540 * horizontal, 1920 * vertical + outside, 0] },
          { t: begin + 11, ...leaving, s: [540 * horizontal, 980 * vertical, 0] },
          { t: begin + 14, ...leaving, s: [540 * horizontal, 940 * vertical, 0] },
          { t: begin + 24, s: [540 * horizontal, -outside, 0] },
        ],
      },
    },
  });
  const card = (begin: number, turn: number, color: string) => ({
    ...layer({ begin, turn, scale: 1 }),
    ty: 4,
    shapes: [
      {
        ty: 'gr',
        it: [
          {
            ty: 'rc',
            d: 1,
            s: fixed([CARD.width, CARD.height]),
            p: fixed([0, 0]),
            r: fixed(CARD.corner),
          },
          { ty: 'fl', c: fixed(rgb(color)), o: fixed(100), r: 1 },
          {
            ty: 'tr',
            p: fixed([0, 0]),
            a: fixed([0, 0]),
            s: fixed([100, 100]),
            r: fixed(0),
            o: fixed(100),
          },
        ],
      },
    ],
  });
  const name = layer({ begin: FIRST_FRAME + 2, turn: 0, scale: 600 / 2883 });

  return {
    v: '5.5.7',
    fr: 30,
    ip: FIRST_FRAME,
    op: LAST_FRAME,
    w: Math.ceil(width),
    h: Math.ceil(height),
    nm: 'graphic card colors 9:16',
    ddd: 0,
    assets: [{ id: 'image_0', w: 2883, h: 951, u: '', p: WORDMARK, e: 1 }],
    layers: [
      {
        ...name,
        ty: 2,
        refId: 'image_0',
        ks: { ...name.ks, a: fixed([2883 / 2, 951 / 2, 0]) },
      },
      card(FIRST_FRAME + 2, 0, COLORS.SECONDARY),
      card(FIRST_FRAME + 1, -5, COLORS.PRIMARY),
      card(FIRST_FRAME, 6, COLORS.YELLOW),
    ].map((each, index) => ({ ...each, ind: index + 1 })),
  };
}

const arriving = { o: { x: 0.1, y: 0.4 }, i: { x: 0.4, y: 1 } };
const leaving = { o: { x: 0.5, y: 0 }, i: { x: 0.9, y: 0.6 } };
const rgb = (color: string) =>
  [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16) / 255).concat(1);
