import { applyOpacity, COLORS } from './colors';

const layer = (backgroundColor: string, shadowColor: string, radius: number) => ({
  backgroundColor,
  boxShadow: `0 0 ${radius}px ${shadowColor}`,
});

/** The shadow of `layer_2`, which headers let grow as the content goes under them. */
export const SOFT_SHADOW = { color: applyOpacity(COLORS.BLACK, 8), radius: 7 };

/** Surfaces by height. `layer_3` has a darker but shorter shadow than `layer_2`. */
export const LAYER_STYLES = {
  layer_basement: layer(COLORS.GREY_05, 'transparent', 0),
  layer_0: layer(COLORS.WHITE, 'transparent', 0),
  layer_1: layer(COLORS.WHITE, applyOpacity(COLORS.BLACK, 20), 2),
  layer_2: layer(COLORS.WHITE, SOFT_SHADOW.color, SOFT_SHADOW.radius),
  layer_3: layer(COLORS.WHITE, applyOpacity(COLORS.BLACK, 50), 4),
};
