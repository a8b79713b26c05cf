import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Touchable } from '../../components/buttons/Touchable';
import { useMount } from '../../components/hooks/useMount';
import { useOneShot } from '../../components/hooks/useOneShot';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { fetchCurrentMembershipPlan } from '../../membership/membershipActions';
import { getCurrentPlan } from '../../membership/membershipSelectors';
import {
  fetchDeliveryPassBalance,
  fetchDeliveryPassPacks,
} from '../../membership/ppoPassesActions';
import {
  getArePassesKnown,
  getIsPpoPassesExpiringSoon,
  getPPOPassesBalance,
} from '../../membership/ppoPassesSelectors';
import { useCreditsBalanceQuery } from '../../membership/useCreditsBalanceQuery';
import { NavigationService } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { currencyFormat } from '../../text/currencyFormat';
import { formatPhoneNumber } from '../../text/formatPhoneNumber';
import { getInitials } from '../../text/getInitials';
import { TEXT } from '../../text/TEXT';
import { UNKNOWN } from '../../text/UNKNOWN';
import { getEmail, getIsExempt, getName, getPhone } from '../../user/userSelectors';
import { Balance } from './Balance';
import { describePasses } from './describePasses';

/** Who the customer is, and what they have with us. */
export function AccountProfile() {
  useMount(() => {
    store.dispatch(fetchDeliveryPassBalance());
    store.dispatch(fetchDeliveryPassPacks());
    store.dispatch(fetchCurrentMembershipPlan());
  });
  const isExempt = useSelector(getIsExempt);
  const { data: credits, isPlaceholderData } = useCreditsBalanceQuery();
  return (
    <View style={cls('gutter')}>
      <View style={cls('layer_2 br3')}>
        <Person />
        <VerticalDividerLine />
        <View style={cls('flx-row')}>
          <Balance
            value={isPlaceholderData || credits === undefined ? UNKNOWN : currencyFormat(credits)}
            caption={TEXT.VIEW_ACCOUNT_CREDIT_STATUS}
            buttonText={TEXT.VIEW_ACCOUNT_CREDIT_ACTION_BUTTON}
            buttonLabel={TEXT.VIEW_ACCOUNT_CREDIT_ACTION_BUTTON_ACCESSIBILITY_LABEL}
            onPress={() => NavigationService.push('Credits')}
          />
          {!isExempt && (
            <>
              <VerticalDividerLine />
              <Passes />
            </>
          )}
        </View>
      </View>
    </View>
  );
}

function Person() {
  const name = useSelector(getName);
  const email = useSelector(getEmail);
  const phone = formatPhoneNumber(useSelector(getPhone));
  const spoken = `Account Details. Name: ${name}. Email: ${email}`;
  return (
    <View style={cls('flx-row aic gutter')}>
      <View
        accessible
        role="group"
        accessibilityLabel={phone ? `${spoken}. Phone: ${phone}` : spoken}
        style={cls('flx-i mr3')}
      >
        <Text style={cls('f_t2 GREY_9')}>{name}</Text>
        <Text style={cls('f_b2 GREY_6 mt1')}>{email}</Text>
        {phone && <Text style={cls('f_b2 GREY_6')}>{phone}</Text>}
      </View>
      <Touchable
        accessibilityLabel={TEXT.VIEW_ACCOUNT_EDIT_ACCOUNT_ARIA}
        onPress={useOneShot(() => NavigationService.push('EditAccount'))}
        style={[cls('bg-TEAL jcc aic'), AVATAR]}
      >
        <Text style={cls('f_t2 WHITE')}>{getInitials(name)}</Text>
      </Touchable>
    </View>
  );
}
const AVATAR = { width: 56, height: 56, borderRadius: 28 };

function Passes() {
  const isKnown = useSelector(getArePassesKnown);
  const { initialState, ...passes } = describePasses(
    useSelector(getCurrentPlan),
    useSelector(getPPOPassesBalance),
    useSelector(getIsPpoPassesExpiringSoon),
  );
  // Nobody is sold what they may hold.
  if (!isKnown)
    return (
      <Balance value={UNKNOWN} caption={TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_PASSES_STATUS_PLURAL} />
    );
  return (
    <Balance
      {...passes}
      buttonLabel={`${passes.buttonText} ${passes.caption}`}
      onPress={() => NavigationService.push('PpoPacksActionSheetOrModal', { initialState })}
    />
  );
}
