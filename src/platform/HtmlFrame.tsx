import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { openAddress } from './openAddress';

export interface HtmlFrameProps {
  /** Names the frame in a browser. */
  title?: string;
  html: string;
  /** Runs once the page is there. */
  script: string;
  scrollEnabled?: boolean;
  /** Links open outside the app instead of nowhere. */
  opensLinks?: boolean;
  onMessage: (text: string) => void;
}
/** Where pages find one of the app's fonts. */
export const fontAddress = (name: string) =>
  `${Platform.OS === 'android' ? 'fonts/' : ''}${name}.ttf`;
const baseUrl = Platform.OS === 'android' ? 'file:///android_asset/' : './';

/** A page that the app has written itself. It speaks through `ReactNativeWebView.postMessage`. */
export const HtmlFrame = ({
  html,
  script,
  scrollEnabled,
  opensLinks,
  onMessage,
}: HtmlFrameProps) => (
  <WebView
    source={{ html, baseUrl }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url, navigationType }) => {
      if (/^(about|data|file):/.test(url)) return navigationType !== 'click';
      if (opensLinks) void openAddress(url);
      return false;
    }}
    setSupportMultipleWindows={false} // a window of its own would follow no rule of ours
    injectedJavaScript={`${script};true`}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    mixedContentMode="never"
    scalesPageToFit={false}
    automaticallyAdjustContentInsets
    scrollEnabled={scrollEnabled}
    overScrollMode={scrollEnabled ? 'always' : 'content'}
    style={{ backgroundColor: 'transparent' }}
  />
);
