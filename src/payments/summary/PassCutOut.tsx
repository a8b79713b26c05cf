import { View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { WhiteLabelImage } from '../../components/pictures/WhiteLabelImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { NavigationService } from '../../navigation/NavigationService';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Points at the delivery fee and leads to the passes on sale. Whoever holds none has no `passesLeft`. */
export function PassCutOut({ passesLeft }: { passesLeft?: number }) {
  const buy = useOneShot(() =>
    NavigationService.push('PpoPacksActionSheetOrModal', { initialState: 'Buy' }),
  );
  const hasPasses = passesLeft !== undefined;
  return (
    <View style={cls('mb2')}>
      <View style={TRIANGLE} />
      <TouchableBackgroundOverlay style={cls('flx-row aic pa3 br1 bg-TEAL_LIGHT')} onPress={buy}>
        <View style={cls('flx-i pr2')}>
          <Text style={cls('f_b2 GREY_9')}>{titleFor(passesLeft)}</Text>
          <Text style={cls('mt1 f_bt1 TEAL')}>
            {hasPasses
              ? TEXT.PAYMENT_SUMMARY_PPO_PASS_BUTTON
              : TEXT.PAYMENT_SUMMARY_MEMBERSHIP_CUTOUT_BUTTON}
          </Text>
        </View>
        {!hasPasses && <WhiteLabelImage whiteLabelKey="DELIVERY_PASS_ICON_OUTLINE" />}
      </TouchableBackgroundOverlay>
    </View>
  );
}

function titleFor(passesLeft?: number) {
  if (passesLeft === undefined) return TEXT.PAYMENT_SUMMARY_PPO_PASS_ZERO_BALANCE_POTENTIAL_SAVINGS;
  return passesLeft === 1
    ? TEXT.PAYMENT_SUMMARY_PPO_PASS_WITH_BALANCE_SINGULAR
    : format(TEXT.PAYMENT_SUMMARY_PPO_PASS_WITH_BALANCE, passesLeft);
}

const TRIANGLE = {
  alignSelf: 'flex-end',
  marginRight: 4, // clear of the box's round corner
  borderWidth: 12,
  borderTopWidth: 0,
  borderColor: COLORS.TRANSPARENT,
  borderBottomColor: COLORS.TEAL_LIGHT,
} as const;
