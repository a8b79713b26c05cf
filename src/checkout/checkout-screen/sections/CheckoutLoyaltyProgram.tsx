import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PillButton } from '../../../components/buttons/PillButton';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Image } from '../../../components/pictures/Image';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import type { OrderLoyaltyProgram } from '../../order/CheckoutOrder';

const LOGO = { width: 37, height: 37, borderRadius: 37 / 2 };

/** The store's reward program: the customer's number in it, or why to join. */
export function CheckoutLoyaltyProgram({
  loyaltyProgram: program,
  onChangeLoyaltyProgram,
}: {
  loyaltyProgram: OrderLoyaltyProgram;
  onChangeLoyaltyProgram: (programId: number) => void;
}) {
  const open = useOneShot(() => onChangeLoyaltyProgram(program.program_id ?? program.id));
  const { store } = program;
  const number = program.loyalty_identifier ?? program.identifier;
  const [text, spoken] = number
    ? [TEXT.VIEW_CHECKOUT_LOYALTY_EDIT_BUTTON, TEXT.VIEW_CHECKOUT_LOYALTY_EDIT_BUTTON_ARIA]
    : [TEXT.VIEW_CHECKOUT_LOYALTY_ADD_BUTTON, TEXT.VIEW_CHECKOUT_LOYALTY_ADD_BUTTON_ARIA];
  const prompt = store.name
    ? format(TEXT.VIEW_CHECKOUT_LOYALTY_GET_STARTED_PROMPT, store.name)
    : TEXT.VIEW_CHECKOUT_LOYALTY_GET_STARTED_UNKNOWN_STORE_PROMPT;

  return (
    <View style={cls('mh3 mt3 gutter br2 bg-GREY_1')}>
      <View style={cls('flx-row aic')}>
        <View
          accessible
          role="img"
          aria-label={format(TEXT.VIEW_CHECKOUT_LOYALTY_LOGO_ARIA, store.name)}
        >
          <Image url={store.circular_image_url} style={LOGO} />
        </View>
        <View style={cls('flx-i ph3')}>
          <Text style={cls('f_c2 GREY_9')}>{program.name}</Text>
          {!!number && <Text style={cls('f_b2 GREY_8')}>{number}</Text>}
        </View>
        <PillButton
          text={text}
          accessibilityLabel={spoken}
          type={BUTTON_VARIANTS.SECONDARY}
          onPress={open}
        />
      </View>
      {!number && (
        <>
          <Text style={cls('mt3 f_b2 GREY_8')}>{program.callout_text}</Text>
          <Touchable
            role="link"
            aria-label={`${prompt} ${TEXT.VIEW_CHECKOUT_LOYALTY_GET_STARTED}`}
            onPress={open}
            style={cls('asfs mt2')}
          >
            <Text style={cls('f_b2 GREY_8')}>
              {prompt}{' '}
              <Text style={cls('f_c2 TEAL_DARK')}>{TEXT.VIEW_CHECKOUT_LOYALTY_GET_STARTED}</Text>
            </Text>
          </Touchable>
        </>
      )}
    </View>
  );
}
