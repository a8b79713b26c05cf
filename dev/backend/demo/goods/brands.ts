/** The makers of the demo shop, each with the colour of its packs. */
export const BRANDS = {
  'Blue Barn': '#2F6FB5',
  Meadow: '#3D8A5A',
  'Clover Hill': '#B8433A',
  Nutwood: '#8A6239',
  'Sunny Acres': '#5B8F2E',
  Hearthstone: '#A9622B',
  'Lone Oak': '#7D2F32',
  Tidewater: '#22648A',
  Sunrise: '#C97F16',
  'Red Vine': '#B8372F',
  'Good Table': '#47705F',
  Crunchtime: '#D4602A',
  'Sweet Hollow': '#7A4A8C',
  'Clear Creek': '#238B97',
  'Hill Roast': '#6B4630',
  'Copper Kettle': '#4A3340',
  Polarine: '#4F7FC9',
  Brightly: '#1E9483',
  Threadwell: '#44506B',
  Hooray: '#CF4A82',
};
export type Brand = keyof typeof BRANDS;

/** What clothes come in. */
export const DYES: Record<string, string> = {
  red: '#D63A35',
  blue: '#3273D9',
  green: '#379A5B',
  black: '#34343A',
  white: '#FAFAFA',
  gray: '#9A9DA3',
  purple: '#8A55C4',
  yellow: '#F2C230',
};
