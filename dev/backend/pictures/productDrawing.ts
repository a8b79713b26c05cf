import { BRANDS, DYES } from '../demo/goods/brands';
import type { KeptProduct } from '../shop/goods';

const COLOURS = Object.values(BRANDS);
const BRAND_COLOURS = new Map(Object.entries(BRANDS));
export const DYE_COLOURS = new Map(Object.entries(DYES));

export const colourFor = (name: string) =>
  COLOURS[Buffer.from(name).reduce((sum, byte) => sum + byte, 0) % COLOURS.length]!;

/** What a pack has room for: 'Stone-baked sourdough'. */
const shortName = (name: string) => /^.{1,28}(?= |$)/.exec(name)?.[0] ?? name.slice(0, 28);

export const productDrawing = ({ look, name, brand_name, variation_color = '' }: KeptProduct) =>
  look && {
    ...look,
    name: shortName(name),
    brand: brand_name,
    colour: BRAND_COLOURS.get(brand_name) ?? colourFor(brand_name),
    dye: DYE_COLOURS.get(variation_color.toLowerCase()),
  };
