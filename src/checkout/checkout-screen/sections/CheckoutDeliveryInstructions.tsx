import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { CHECKOUT_TYPE } from '../../../config/constants';
import { useGroceryStore } from '../../../stores/useGroceryStore';
import { TEXT } from '../../../text/TEXT';
import { type CheckoutSection, SectionRow } from './SectionRow';

export function CheckoutDeliveryInstructions({
  selectedNote,
  onShow,
}: {
  selectedNote: string | undefined;
  onShow: (section: CheckoutSection) => void;
}) {
  const title = useGroceryStore().isPickup
    ? TEXT.VIEW_CHECKOUT_DELIVERY_INSTRUCTIONS_LABEL_PICKUP
    : TEXT.VIEW_CHECKOUT_DELIVERY_INSTRUCTIONS_LABEL;
  const optional = TEXT.VIEW_CHECKOUT_DELIVERY_INSTRUCTIONS_OPTIONAL_LABEL;
  const action = selectedNote
    ? TEXT.VIEW_CHECKOUT_DELIVERY_INSTRUCTIONS_EDIT_ARIA
    : TEXT.VIEW_CHECKOUT_DELIVERY_INSTRUCTIONS_ADD_ARIA;
  return (
    <SectionRow
      title={
        <>
          {title}
          <Text style={cls('f_b2 GREY_6')}>{optional}</Text>
        </>
      }
      spoken={[title + optional, selectedNote, action]}
      onPress={() => onShow(CHECKOUT_TYPE.INSTRUCTION)}
    >
      {!!selectedNote && (
        <Text numberOfLines={1} style={cls('f_b2 GREY_8')}>
          {selectedNote}
        </Text>
      )}
    </SectionRow>
  );
}
