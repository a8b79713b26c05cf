import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { RowDivider } from '../../components/layout/RowDivider';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import type { TimeSlot } from '../TimeSlot';

export const ROW_HEIGHT = 72;

/** One window, and under it what belongs to the choice. */
export const DeliveryWindowTimeSlot = ({
  slot: { description, available },
  isChosen,
  onPress,
  children,
}: {
  slot: TimeSlot;
  isChosen: boolean;
  onPress: () => void;
  children?: ReactNode;
}) => (
  <View>
    <RadioListItem
      name="radio_selected_fill"
      selected={isChosen}
      disabled={!available}
      onPress={onPress}
      style={[cls('gutter-h'), { minHeight: ROW_HEIGHT }]}
    >
      <Text style={[cls('flx-i ml2 f_b1'), cls(available ? 'GREY_9' : 'GREY_4')]}>
        {description}
      </Text>
      {available && <View style={cls('w2 h2 br1 mr2 bg-PRIMARY')} />}
      <Text style={cls(available ? 'f_b2 GREY_6' : 'f_b2 GREY_4')}>
        {available ? TEXT.DELIVERY_WINDOW_AVAILABLE : TEXT.DELIVERY_WINDOW_UNAVAILABLE}
      </Text>
    </RadioListItem>
    {children}
    <RowDivider />
  </View>
);
