import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { useMount } from '../../components/hooks/useMount';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { trackEntryScreen } from '../trackEntryScreen';
import { Login } from './Login';

const [Wrapper, displayName] = getWrapperComponent('Login');

export function LoginActionSheetOrModal() {
  const params = useRoute().params as Routes['Login'];
  const sheet = useRef<ActionSheetHandle>(null);
  useComponentTrace(displayName);
  useMount(() => void trackEntryScreen('Login'));
  return (
    <Wrapper
      ref={sheet}
      header={<SheetTitle>{TEXT.VIEW_REGISTRATION_LOG_IN_BUTTON}</SheetTitle>}
      cardStyle={{ maxHeight: 600 }}
      useKeyboardAwareScrollView
    >
      <Login
        params={params}
        goBack={async () => sheet.current?.close()}
        showTop={() => sheet.current?.scrollToTop()}
      />
    </Wrapper>
  );
}
