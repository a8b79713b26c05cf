import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../components/feedback/MessageBox';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { useGetAuthPreferences } from '../useGetAuthPreferences';

/** Whether the second factor is on could not be found out. */
export const PreferencesFailure = () =>
  useGetAuthPreferences().isLoadingError && (
    <MessageBox type={MESSAGE_BOX_VARIANTS.ALERT} text={TEXT.SSO_ERROR_BODY} style={cls('mt3')} />
  );
