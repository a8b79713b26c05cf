import { useState } from 'react';
import { View } from 'react-native';
import { fontAddress, HtmlFrame } from '../../platform/HtmlFrame';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

interface HtmlWebViewProps {
  /** What a browser's screen reader calls the frame. */
  title?: string;
  /** The body of the page. */
  content: string;
  /** Style rules in place of the app's type. */
  htmlStyles?: string;
  /** Markup that follows the body. Values in a script are written with `toScriptValue`. */
  additionalScripts?: string;
  scrollEnabled?: boolean;
  /** Runs once the page is there, after the measuring or what stands for it. */
  scriptContent?: string;
  /** Runs in place of the measuring: a page that is to grow must tell its size itself. */
  overrideScriptContent?: string;
  openUrlOutOfApp?: boolean;
}

/** HTML that the app has built, as high as it needs to be inside a page that scrolls. */
export function HtmlWebView({
  title,
  content,
  htmlStyles,
  additionalScripts = '',
  scrollEnabled,
  scriptContent = '',
  overrideScriptContent,
  openUrlOutOfApp,
}: HtmlWebViewProps) {
  const [minHeight, setMinHeight] = useState<number>();
  const measure = (message: string) => {
    const { height } = readSize(message);
    if (height) setMinHeight(height);
  };
  return (
    <View style={[cls('wp100'), { minHeight }]}>
      <HtmlFrame
        title={title}
        html={`${headOf(htmlStyles || TYPE)}<body>${content}</body>${additionalScripts}`}
        script={`${overrideScriptContent || MEASURE};${scriptContent}`}
        scrollEnabled={scrollEnabled}
        opensLinks={openUrlOutOfApp}
        onMessage={measure}
      />
    </View>
  );
}

/** Pages may say other things as well. */
function readSize(message: string): { height?: number } {
  try {
    const size = JSON.parse(message);
    return Number.isFinite(size?.height) ? size : {};
  } catch {
    return {};
  }
}

const TYPE = `* { font: 400 15px/22px Vozaz; color: ${COLORS.GREY_9} }`;
const face = (weight: number, file: string) =>
  `@font-face { font-family: Vozaz; font-weight: ${weight}; src: url(${fontAddress(file)}) }`;
const headOf = (rules: string) => `<head>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
${face(400, 'Vozaz_Regular')}
${face(600, 'Vozaz_Semibold')}
${rules}
::-webkit-scrollbar { display: none }
</style></head>`;

/** Tells the page's size 100 ms after it has loaded, and again whenever its text takes another height. */
const MEASURE = `setTimeout(function () {
  var root = document.documentElement, body = document.body;
  function largest(name) {
    return Math.max(root['client' + name], root['scroll' + name], body['client' + name], body['scroll' + name]);
  }
  new ResizeObserver(function () {
    ReactNativeWebView.postMessage(JSON.stringify({ height: largest('Height'), width: largest('Width') }));
  }).observe(body);
}, 100)`;
