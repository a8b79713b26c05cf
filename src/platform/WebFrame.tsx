import type { Ref } from 'react';
import { WebView } from 'react-native-webview';
import { NativeConfig } from '../config/NativeConfig';
import { openAddress } from './openAddress';

export interface WebFrameHandle {
  goBack: () => void;
  goForward: () => void;
}
export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  /** Only https and our own pages are loaded; other addresses leave the app. */
  address: string;
  onProgress: (part: number) => void;
  onHistory: (history: { canGoBack: boolean; canGoForward: boolean }) => void;
  onError: (description: string) => void;
  onMessage: (text: string) => void;
}
/** Whether a page is shown in the app, or else outside of it. */
export const canFrame = (address: string) =>
  /^https:/i.test(address) || address.startsWith(`${NativeConfig.urls.pagesHost}/`);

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
    allowsFullscreenVideo
    pullToRefreshEnabled
    onLoadProgress={({ nativeEvent }) => on.onProgress(nativeEvent.progress)}
    onNavigationStateChange={on.onHistory}
    onError={({ nativeEvent }) => on.onError(nativeEvent.description)}
    onMessage={({ nativeEvent }) => on.onMessage(nativeEvent.data)}
  />
);
