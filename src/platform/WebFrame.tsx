import type { Ref } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { isOwnPage } from './isOwnPage';
import { openAddress } from './openAddress';

export interface WebFrameHandle {
  goBack: () => void;
  goForward: () => void;
}
export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  /** Only what `canFrame` allows is loaded; other addresses leave the app. */
  address: string;
  onProgress: (part: number) => void;
  onHistory: (history: { canGoBack: boolean; canGoForward: boolean }) => void;
  onError: (description: string) => void;
  /** Our own pages may speak to the customer. */
  onMessage: (text: string) => void;
}
/**
 * Whether a page is shown in the app, or else outside of it. On Android a page in the app gets the camera without a
 * question, once the app may use it.
 */
export const canFrame = (address: string) =>
  isOwnPage(address) || (Platform.OS !== 'android' && /^https:/i.test(address));

export const WebFrame = ({ ref, address, ...on }: WebFrameProps) => (
  <WebView
    ref={ref as Ref<WebView>}
    source={{ uri: address }}
    originWhitelist={['*']} // the library hands everything else to the system, whatever it is
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      if (canFrame(url) || url.startsWith('about:')) return true;
      if (isTopFrame !== false) void openAddress(url); // Android does not say
      return false;
    }}
    setSupportMultipleWindows={false} // a window of its own would follow no rule of ours
    geolocationEnabled={false}
    incognito // the next customer of this phone is somebody else
    allowsFullscreenVideo
    pullToRefreshEnabled
    onLoadProgress={({ nativeEvent }) => on.onProgress(nativeEvent.progress)}
    onNavigationStateChange={on.onHistory}
    onError={({ nativeEvent }) => on.onError(nativeEvent.description)}
    onMessage={({ nativeEvent: { url, data } }) => {
      if (isOwnPage(url)) on.onMessage(data);
    }}
  />
);
