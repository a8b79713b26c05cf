import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import shoppingBag from '../../images/shopping-bag.png';
import { TEXT } from '../../text/TEXT';
import { EmptyState } from '../feedback/EmptyState';
import { useEffectWithPrevious } from '../hooks/useEffectWithPrevious';
import { useIsLandscape } from '../layout/useIsLandscape';
import { HeaderLeft } from '../page-header/Header';
import { HeaderBackButton } from '../page-header/HeaderBackButton';
import { PageHeader } from '../page-header/PageHeader';
import { Page } from '../page/Page';
import { cls } from '../theme/classes';
import { ErrorBoundary } from './ErrorBoundary';

/** When a screen fails, the rest of the app goes on. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary FallbackComponent={FailedScreen}>{children}</ErrorBoundary>
);

/** Says so in its place, with a way back, or else a button. Whoever returns to the screen finds it tried again. */
function FailedScreen({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const canGoBack = navigation.canGoBack();
  const hasRoom = !useIsLandscape() || isTablet;
  useEffectWithPrevious(
    (wasFocused) => {
      if (isFocused && wasFocused === false) retry();
    },
    [isFocused],
  );
  return (
    <Page>
      <PageHeader>
        <HeaderLeft>
          {canGoBack && <HeaderBackButton onPress={() => navigation.goBack()} />}
        </HeaderLeft>
      </PageHeader>
      <View style={cls('flx-i jcc gutter-h')}>
        <EmptyState
          image={hasRoom ? shoppingBag : undefined}
          text={TEXT.SSO_ERROR_BODY}
          actionButtonText={canGoBack ? undefined : TEXT.TRY_AGAIN}
          actionButtonOnPress={retry}
        />
      </View>
    </Page>
  );
}
