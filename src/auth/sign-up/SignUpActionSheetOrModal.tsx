import { useRef } from 'react';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { useMount } from '../../components/hooks/useMount';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { SheetTitle } from '../../components/overlays/SheetTitle';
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
      header={<SheetTitle>{TEXT.VIEW_REGISTRATION_SIGN_UP_HEADER}</SheetTitle>}
      cardStyle={{ maxHeight: 500 }}
      useKeyboardAwareScrollView
    >
      <SignUp goBack={async () => sheet.current?.close()} />
    </Wrapper>
  );
}
