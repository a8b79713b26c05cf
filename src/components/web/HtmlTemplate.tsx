import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';
import { type HtmlElement, type HtmlNode, isBlock, parseHtml } from '../../text/parseHtml';
import { Text } from '../text/Text';
import { cls, type Style, type Word } from '../theme/classes';
import type { Color } from '../theme/colors';
import { WebLink } from './WebLink';

interface HtmlTemplateProps extends ViewProps {
  template: string;
  defaultTextColor?: Color;
  defaultFontStyle?: Word;
  defaultBoldFontStyle?: Word;
  /** The space below a paragraph. */
  defaultBreakSize?: Word;
  defaultTextAlignment?: Word;
}
interface Look {
  text: StyleProp<TextStyle>;
  bold: StyleProp<TextStyle>;
  link: StyleProp<TextStyle>;
  space: Style;
}

/** A short HTML text in the app's own type: paragraphs, headings, lists, bold words, links. */
export function HtmlTemplate({
  template,
  defaultTextColor = 'GREY_9',
  defaultFontStyle = 'f_b3',
  defaultBoldFontStyle = 'f_c3',
  defaultBreakSize = 'mb3',
  defaultTextAlignment,
  ...others
}: HtmlTemplateProps) {
  const color = cls(defaultTextColor);
  const alignment = defaultTextAlignment && cls(defaultTextAlignment);
  const look = {
    text: [cls(defaultFontStyle), color, alignment],
    bold: [cls(defaultBoldFontStyle), color, alignment],
    link: [cls(defaultFontStyle), cls('TEAL')],
    space: cls(defaultBreakSize),
  };
  return <View {...others}>{drawBlocks(parseHtml(template), look)}</View>;
}

/** Draws blocks one below the other, and what lies between them as a text each. */
function drawBlocks(nodes: HtmlNode[], look: Look, style = look.text): ReactNode[] {
  const parts: ReactNode[] = [];
  let words: HtmlNode[] = [];
  const endText = () => {
    const text = trim(words);
    if (text.length > 0)
      parts.push(
        <Text key={parts.length} style={style}>
          {drawWords(text, look)}
        </Text>,
      );
    words = [];
  };
  for (const node of nodes) {
    if (!isBlock(node)) words.push(node);
    else {
      endText();
      parts.push(<Block key={parts.length} element={node} look={look} />);
    }
  }
  endText();
  return parts;
}

function Block({ element: { tag, children }, look }: { element: HtmlElement; look: Look }) {
  switch (tag) {
    case 'div':
      return <View>{drawBlocks(children, look)}</View>;
    case 'dl':
      return <View style={[cls('ml3'), look.space]}>{drawBlocks(children, look)}</View>;
    case 'dt':
      return <View style={cls('mb2')}>{drawBlocks(children, look, look.bold)}</View>;
    case 'ul':
    case 'ol':
      return (
        <View role="list" style={look.space}>
          {children.filter(isBlock).map((item, i) => (
            <View key={i} role="listitem" style={cls('flx-row')}>
              <Text style={[look.text, cls('mr2')]}>{tag === 'ol' ? `${i + 1}.` : '•'}</Text>
              <View style={cls('flx-i')}>{drawBlocks([item], look)}</View>
            </View>
          ))}
        </View>
      );
    case 'li':
      return <>{drawBlocks(children, look)}</>;
    case 'p':
    case 'dd':
      return <View style={look.space}>{drawBlocks(children, look)}</View>;
    default: // a heading; the first level is the page's own
      return (
        <View role="heading" aria-level={Math.max(2, Number(tag[1]))} style={look.space}>
          {drawBlocks(children, look)}
        </View>
      );
  }
}

const drawWords = (nodes: HtmlNode[], look: Look): ReactNode[] =>
  nodes.map((node, i) => {
    if (typeof node === 'string') return node;
    const { tag, href, children } = node;
    const words = drawWords(children, look);
    if (tag === 'a')
      return (
        <WebLink key={i} address={href ?? ''} style={look.link}>
          {words}
        </WebLink>
      );
    return (
      <Text key={i} style={styleOf(tag, look)}>
        {words}
      </Text>
    );
  });

function styleOf(tag: string, { bold }: Look): StyleProp<TextStyle> {
  if (tag === 'b' || tag === 'strong') return bold;
  return tag === 'u' ? cls('underline') : { fontStyle: 'italic' };
}

/** Without the blanks and line breaks at either end, which HTML does not show. */
function trim(nodes: HtmlNode[]) {
  const words = [...nodes];
  const isBlank = (node?: HtmlNode) => typeof node === 'string' && !node.trim();
  while (isBlank(words[0])) words.shift();
  while (isBlank(words.at(-1))) words.pop();
  if (typeof words[0] === 'string') words[0] = words[0].trimStart();
  const last = words.at(-1);
  if (typeof last === 'string') words[words.length - 1] = last.trimEnd();
  return words;
}
