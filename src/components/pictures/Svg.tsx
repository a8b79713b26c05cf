import type { StyleProp, ViewStyle } from 'react-native';
import { type JsxAST, parse, SvgAst, type SvgProps } from 'react-native-svg';
import { ICON_SVGS } from '../icons/iconSvgs';
import { COLORS, type Color } from '../theme/colors';
import { PICTURE_SVGS } from './pictureSvgs';

export type PictureName = keyof typeof ICON_SVGS | keyof typeof PICTURE_SVGS;
/** A picture that few screens show lies with them, so that the start does without it. */
type Markup = `<svg ${string}`;

interface SvgPictureProps extends Omit<SvgProps, 'color' | 'fill' | 'height' | 'style' | 'width'> {
  /** A name that has no picture draws nothing. */
  name: PictureName | Markup;
  /** Fills pictures of one colour; the others keep theirs. */
  color?: Color;
  size?: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
}

export function Svg({ name, color = 'GREY_9', size, style, ...props }: SvgPictureProps) {
  const look = { ...props, ...size, ...(isOneColour(name) && { fill: COLORS[color] }) };
  return (
    <SvgAst
      ast={pictureOf(name)}
      override={{ 'aria-hidden': true, ...look, style: [FULL_SIZE, style] }}
    />
  );
}
/** Browsers shrink pictures that stand beside long texts. */
const FULL_SIZE = { flexShrink: 0 };

const isOneColour = (name: string): name is keyof typeof ICON_SVGS =>
  Object.hasOwn(ICON_SVGS, name);
const isMarkup = (name: string): name is Markup => name.startsWith('<');
const pictures = new Map<string, JsxAST | null>();

/** The picture of a name, its markup read once. */
function pictureOf(name: PictureName | Markup) {
  let picture = pictures.get(name);
  if (picture === undefined) {
    const markup = isMarkup(name) ? name : { ...PICTURE_SVGS, ...ICON_SVGS }[name];
    picture = markup ? parse(markup) : null;
    pictures.set(name, picture);
  }
  return picture;
}
