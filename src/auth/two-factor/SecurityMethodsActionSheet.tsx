import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { explainFailure } from '../../net/explainFailure';
import { subscribeToAction } from '../../state/actionListeners';
import { JWT } from '../../state/actionTypes';
import { TEXT } from '../../text/TEXT';
import type { AuthChannel } from '../AuthPreferences';
import { useSendCode } from './codes';

/** Where codes can go to. Tells at once which channel gets a new one. */
export function SecurityMethodsActionSheet() {
  const { channels, resolve } = useRoute().params as Routes['SecurityMethodsActionSheet'];
  const sheet = useRef<ActionSheetHandle>(null);
  const sending = useSendCode();
  useEffect(() => subscribeToAction(JWT.LOGIN_FAILURE, () => void sheet.current?.close()), []);
  const sendTo = (channel: AuthChannel) => {
    // Whoever asked goes on once the sheet has gone: under it nothing takes the focus.
    const sent = sending.mutateAsync(channel.id).then(() => sheet.current?.close());
    resolve?.(channel, sent);
    return sent;
  };
  return (
    <ActionSheet
      ref={sheet}
      header={<SheetTitle>{TEXT.SECURITY_METHODS_ACTION_SHEET_TITLE}</SheetTitle>}
    >
      {channels.map((channel) => (
        <ChannelItem
          key={channel.id}
          channel={channel}
          isBusy={sending.isPending}
          onResendCodePressed={() => void sendTo(channel).catch(explainFailure)}
        />
      ))}
      <VerticalDividerLine style={cls('mb3')} />
    </ActionSheet>
  );
}

const ChannelItem = ({
  channel: { type, value },
  isBusy,
  onResendCodePressed,
}: {
  channel: AuthChannel;
  isBusy: boolean;
  onResendCodePressed: () => void;
}) => (
  <>
    <VerticalDividerLine />
    <View style={[cls('flx-row flx-wrap aic jcsb gutter'), { gap: 8 }]}>
      <View style={cls('max-wp100')}>
        <Text style={cls('f_c2 GREY_9')}>
          {type === 'email' && TEXT.SECURITY_METHODS_ACTION_SHEET_EMAIL}
        </Text>
        <Text style={cls('f_b2 GREY_6')}>{value}</Text>
      </View>
      <PillButton
        text={TEXT.SECURITY_METHODS_ACTION_SHEET_RESEND_CODE}
        type={BUTTON_VARIANTS.TERTIARY}
        disabled={isBusy}
        onPress={onResendCodePressed}
      />
    </View>
  </>
);
