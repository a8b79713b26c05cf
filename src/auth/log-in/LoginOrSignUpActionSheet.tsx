import { useRef } from 'react';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { useMount } from '../../components/hooks/useMount';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { Tab } from '../../components/tabs/Tab';
import { Tabs } from '../../components/tabs/Tabs';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { SignUp } from '../sign-up/SignUp';
import { trackEntryScreen } from '../trackEntryScreen';
import { Login } from './Login';

const [Wrapper, displayName] = getWrapperComponent('LoginOrSignUp');

export function LoginOrSignUpActionSheet() {
  const sheet = useRef<ActionSheetHandle>(null);
  const goBack = async () => sheet.current?.close();
  useComponentTrace(displayName);
  useMount(() => void trackEntryScreen('LoginOrSignUp'));
  return (
    <Wrapper
      ref={sheet}
      name={TEXT.CAROUSEL_GET_STARTED_BUTTON}
      cardStyle={{ width: 528, maxHeight: '85%' }}
    >
      <Tabs>
        <Tab title={TEXT.SIGN_UP_OR_LOGIN_ACTION_SHEET_SIGN_UP} style={cls('pt3')}>
          <SignUp goBack={goBack} />
        </Tab>
        <Tab title={TEXT.SIGN_UP_OR_LOGIN_ACTION_SHEET_LOG_IN} style={cls('pt2')}>
          <Login goBack={goBack} showTop={() => sheet.current?.scrollToTop()} />
        </Tab>
      </Tabs>
    </Wrapper>
  );
}
