import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ACTION_SHEET } from '../../analytics/vocabulary';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { Icon, type IconProps } from '../../components/icons/Icon';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { format } from '../../text/format';
import { formatPhoneNumber } from '../../text/formatPhoneNumber';
import { TEXT } from '../../text/TEXT';
import { getPhone } from '../../user/userSelectors';
import { EDUCATION_SHEET } from './messagingAnalytics';

/** Says what a text to the shopper can change. Answers whether to write one. */
export function MessagingShopperActionSheet() {
  const { resolve } = useRoute().params as Routes['MessagingShopperActionSheet'];
  const sheet = useRef<ActionSheetHandle>(null);
  const phone = useSelector(getPhone);
  useMount(() => AnalyticsService.track(ACTION_SHEET.ACTION_SHEET_VIEWED, EDUCATION_SHEET));
  const answer = async (shallStartMessage: boolean) => {
    await sheet.current?.close();
    resolve?.(shallStartMessage);
  };
  return (
    <ActionSheet
      ref={sheet}
      preventFull
      header={<SheetTitle>{TEXT.TEXT_YOUR_SHOPPER_TITLE}</SheetTitle>}
      footer={
        <View style={cls('flx-row jcc')}>
          <PrimaryButton
            text={TEXT.CANCEL_BUTTON_TEXT}
            type={BUTTON_VARIANTS.TERTIARY}
            onPress={() => void answer(false)}
            style={cls('flx-i mr3')}
          />
          <PrimaryButton
            text={TEXT.START_MESSAGE_BUTTON_TEXT}
            testID="startMessage"
            onPress={() => void answer(true)}
            style={cls('flx-i')}
          />
        </View>
      }
    >
      <View style={cls('gutter-h pb3')}>
        <Text style={cls('f_b2 GREY_9')}>
          {format(TEXT.USE_SAME_PHONE_NUMBER, formattedNumber(phone))}
        </Text>
        <Points
          title={TEXT.WHAT_YOUR_SHOPPER_CAN_DO}
          icon={{ name: 'check_circle', color: 'TEAL' }}
          points={[TEXT.ADD_LAST_MINUTE_ITEMS, TEXT.ADJUST_QUANTITIES_OF_ITEMS]}
        />
        <Points
          title={TEXT.WHAT_YOUR_SHOPPER_CANT_DO}
          icon={{ name: 'cross_circle', color: 'RED' }}
          points={[TEXT.CHANGE_YOUR_DELIVERY_WINDOW, TEXT.CHANGE_YOUR_DELIVERY_ADDRESS]}
        />
        <Text style={cls('f_b3 GREY_6 mt3')}>{TEXT.PHONE_PRIVACY_NOTE}</Text>
      </View>
    </ActionSheet>
  );
}

/** A number that is not stored as ten plain digits is left out. */
const formattedNumber = (phone: string) =>
  (/^\d{10}$/.test(phone) && formatPhoneNumber(phone)) || '';

const Points = ({ title, icon, points }: { title: string; icon: IconProps; points: string[] }) => (
  <View style={cls('mt3')}>
    <Heading level={3} style={cls('f_c1')}>
      {title}
    </Heading>
    {points.map((point) => (
      <View key={point} style={cls('flx-row aic mt2')}>
        <Icon {...icon} size={24} style={cls('mr2')} />
        <Text style={cls('flx-i f_b2 GREY_9')}>{point}</Text>
      </View>
    ))}
  </View>
);
