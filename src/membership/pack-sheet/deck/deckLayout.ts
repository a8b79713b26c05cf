import { COLORS } from '../../../components/theme/colors';

/** How much of a card shows above the one in front of it, once the deck has fanned out. */
export const CARD_STEP = 8;

export const countCardsBehind = (count: number) => Math.min(Math.max(count - 1, 0), 7);

/** Card `place` of the `behind` cards behind the front one; 0 is the furthest. */
export const cardBehind = (place: number, behind: number) => ({
  inset: 12 * (behind - place),
  top: CARD_STEP * place,
  color: mix(COLORS.PURPLE_LIGHT, COLORS.PURPLE_DARK, (place + 1) / (behind + 1)),
  /** The share of the fanning at which it begins to show: the nearest first. */
  appearsAt: (behind - place - 1) / behind,
});

function mix(from: string, to: string, share: number) {
  const channel = (color: string, at: number) => parseInt(color.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) =>
    Math.round(channel(from, at) * (1 - share) + channel(to, at) * share),
  );
  return `rgb(${mixed.join(', ')})`;
}
