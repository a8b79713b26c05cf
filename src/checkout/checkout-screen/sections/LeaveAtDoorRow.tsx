import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../../analytics/AnalyticsService';
import { CHECKOUT_EVENTS } from '../../../analytics/vocabulary';
import { Touchable } from '../../../components/buttons/Touchable';
import { Switch } from '../../../components/choices/Switch';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { ACCESSIBILITY_ACTIONS, CHECKOUT_TYPE } from '../../../config/constants';
import { announce } from '../../../platform/accessibility';
import { TEXT } from '../../../text/TEXT';
import { toggleDropOffAction } from '../../newOrderActions';
import { getNewOrderDropOffToggle } from '../../newOrderSelectors';

const { ACTIVATE } = ACCESSIBILITY_ACTIONS;
const speak = (isOn: boolean) => (isOn ? TEXT.DROPOFF_ON : TEXT.DROPOFF_OFF);

/** The whole row is the switch. It is there only where the price offers the choice. */
export function LeaveAtDoorRow({ disabled }: { disabled: boolean }) {
  const dispatch = useDispatch();
  const isOn = useSelector(getNewOrderDropOffToggle);
  if (typeof isOn !== 'boolean') return null;

  function toggle() {
    announce(speak(!isOn));
    dispatch(toggleDropOffAction(!isOn));
    AnalyticsService.track(CHECKOUT_EVENTS.STEP_COMPLETED, {
      step_type: CHECKOUT_TYPE.DELIVERY_OPTION,
      step_context: isOn ? CHECKOUT_TYPE.IN_PERSON : CHECKOUT_TYPE.LEAVE_AT_DOOR,
    });
  }
  return (
    <Touchable
      role="switch"
      selected={isOn}
      disabled={disabled}
      aria-label={speak(isOn)}
      accessibilityActions={[{ name: ACTIVATE, label: ACTIVATE }]}
      onAccessibilityAction={disabled ? undefined : toggle}
      onPress={toggle}
      style={cls('flx-row aic gutter-h pv2 mb2')}
    >
      <Text style={cls('flx-i mr2 f_b1 GREY_9')}>{TEXT.LEAVE_AT_DOOR}</Text>
      <Switch active={isOn} />
    </Touchable>
  );
}
