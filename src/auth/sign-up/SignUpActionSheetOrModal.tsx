import { useRef } from 'react';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import type { ActionSheetHandle } from '../../components/ActionSheet/ActionSheetHandle';
import { getWrapperComponent } from '../../components/getWrapperComponent';
import { Heading } from '../../components/Heading';
import { cls } from '../../components/theme/classes';
import { useMount } from '../../components/useMount';
import { TEXT } from '../../text/TEXT';
import { trackEntryScreen } from '../trackEntryScreen';
import { SignUp } from './SignUp';

const [Wrapper, displayName] = getWrapperComponent('SignUp');

export function SignUpActionSheetOrModal() {
  const sheet = useRef<ActionSheetHandle>(null);
  useComponentTrace(displayName);
  useMount(() => void trackEntryScreen('SignUp'));
  return (
    <Wrapper
      ref={sheet}
      header={
        <Heading level={2} style={cls('tc pb3')}>
          {TEXT.VIEW_REGISTRATION_SIGN_UP_HEADER}
        </Heading>
      }
      cardStyle={{ maxHeight: 500 }}
      useKeyboardAwareScrollView
    >
      <SignUp goBack={async () => sheet.current?.close()} />
    </Wrapper>
  );
}
