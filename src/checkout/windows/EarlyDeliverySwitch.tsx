import { useCurrentAddress } from '../../addresses/useCurrentAddress';
import { Touchable } from '../../components/buttons/Touchable';
import { Switch } from '../../components/choices/Switch';
import { useByClock } from '../../components/hooks/useByClock';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getEarliestDeliveryTime } from './getEarliestDeliveryTime';

/** Lets the order come before its window. The whole box is the switch. */
export function EarlyDeliverySwitch({
  date,
  isOn,
  onChange,
}: {
  date: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}) {
  const { timezone } = useCurrentAddress();
  const earliest = useByClock(() => getEarliestDeliveryTime(date, timezone));
  const text = format(TEXT.DELIVERY_WINDOW_SELECTOR_EARLY_DELIVERY_TEXT, earliest);
  return (
    <Touchable
      role="switch"
      selected={isOn}
      // A screen reader would take "am" for the verb.
      aria-label={`${text.replace('am', 'AM')} ${isOn ? 'active' : 'inactive'}`}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={() => onChange(!isOn)}
      onPress={() => onChange(!isOn)}
      style={cls('flx-row aic mh3 mb3 gutter br2 bg-GREY_1')}
    >
      <Text style={cls('flx-i mr2 f_b2 GREY_9')}>{text}</Text>
      <Switch active={isOn} />
    </Touchable>
  );
}
