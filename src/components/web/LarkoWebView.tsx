import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import type { Routes } from '../../navigation/routes';
import { openAddress } from '../../platform/openAddress';
import { canFrame, WebFrame, type WebFrameHandle } from '../../platform/WebFrame';
import { TEXT } from '../../text/TEXT';
import { ICONS } from '../icons/ICONS';
import { showOkAlert } from '../overlays/alerts';
import { HeaderIconButton } from '../page-header/HeaderButton';
import { PageHeader } from '../page-header/PageHeader';
import { Page } from '../page/Page';
import { useAndroidBackHandler } from '../screen/useAndroidBackHandler';
import { cls } from '../theme/classes';

/** A web page inside the app. What cannot be shown here opens outside, and this screen goes. */
export function LarkoWebView() {
  const { params } = useRoute<RouteProp<Partial<Routes>, 'LarkoWebView'>>();
  const sourceURL = params?.sourceURL ?? '';
  const navigation = useNavigation();
  const frame = useRef<WebFrameHandle>(null);
  const [progress, setProgress] = useState(0);
  const [{ canGoBack, canGoForward }, setHistory] = useState({
    canGoBack: false,
    canGoForward: false,
  });
  const isShown = canFrame(sourceURL);
  useEffect(() => {
    if (isShown) return;
    void openAddress(sourceURL);
    navigation.goBack();
  }, [isShown, sourceURL, navigation]);
  useAndroidBackHandler(() => {
    // A browser's back button goes through the frame's pages by itself.
    if (canGoBack && Platform.OS !== 'web') frame.current?.goBack();
    else navigation.goBack();
  });

  return (
    <Page isWide>
      <PageHeader>
        <View style={cls('flx-g-1 flx-row jcsb min-wp100')}>
          <HeaderIconButton
            iconName={ICONS.CLOSE}
            accessibilityLabel="Close"
            onPress={() => navigation.goBack()}
          />
          <View style={cls('flx-row mr2')}>
            <HeaderIconButton
              iconName={ICONS.ARROW_LEFT}
              iconColor={canGoBack ? 'GREY_9' : 'GREY_3'}
              accessibilityLabel="Back"
              onPress={() => frame.current?.goBack()}
            />
            <HeaderIconButton
              iconName={ICONS.ARROW_RIGHT}
              iconColor={canGoForward ? 'GREY_9' : 'GREY_3'}
              accessibilityLabel="Forward"
              onPress={() => frame.current?.goForward()}
            />
            {Platform.OS === 'web' && (
              // Some pages refuse to be shown in a frame, and nobody can tell which.
              <HeaderIconButton
                iconName={ICONS.SHARE}
                accessibilityLabel="Open in a new tab"
                onPress={() => void openAddress(sourceURL)}
              />
            )}
          </View>
        </View>
      </PageHeader>
      {progress !== 1 && <LoadBar part={progress} />}
      <View style={cls('flx-i')}>
        {isShown && (
          <WebFrame
            ref={frame}
            address={sourceURL}
            onProgress={setProgress}
            onHistory={setHistory}
            onError={(body) => void showOkAlert({ title: TEXT.ERROR, body })}
            onMessage={(body) => void showOkAlert({ title: 'Message', body })}
          />
        )}
      </View>
    </Page>
  );
}

/** Full a little early: the end of a load is the slowest part. Never empty: a browser tells of nothing but the end. */
const LoadBar = ({ part }: { part: number }) => (
  <View role="progressbar" aria-valuenow={Math.round(part * 100)} aria-label="Loading">
    <View
      style={[
        cls('bg-TEAL'),
        { height: 3, minWidth: '10%', width: `${Math.min(1, part * 1.15) * 100}%` },
      ]}
    />
  </View>
);
