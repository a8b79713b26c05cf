import { View } from 'react-native';
import { useTrackProduct } from '../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../analytics/vocabulary';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

interface SubstitutionNoteProps {
  requested: ProductRecord;
  isSmall?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Under a substitute: what it stands in for. The price of a special request is not known. */
export function SubstitutionNote({
  requested: { name, price },
  isSmall,
  disabled,
  onPress,
}: SubstitutionNoteProps) {
  const amount = currencyFormat(price).slice(1); // the texts have the dollar sign
  const track = useTrackProduct();
  const press = useOneShot(() => {
    track(PRODUCT_EVENTS.CLICKED);
    onPress();
  });
  return (
    <View style={cls('gutter-h pb3')}>
      <Touchable
        accessibilityLabel={
          price
            ? format(TEXT.RECEIPT_SUBBED_ITEM_A11Y_LABEL, name, amount)
            : TEXT.RECEIPT_SUBSTITUTION_FOR + name
        }
        disabled={disabled}
        onPress={press}
        style={cls('flx-row aic gutter br2 bg-GREY_1')}
      >
        <Icon
          name={ICONS.SHOPPING_BAG}
          size={22}
          color={isSmall ? 'GREY_4' : 'GREY_6'}
          style={cls('mr3')}
        />
        <Text style={[cls('flx-i GREY_9'), cls(isSmall && !isTablet ? 'f_b3' : 'f_b2')]}>
          {TEXT.RECEIPT_SUBSTITUTION_FOR}
          <Text style={cls('TEAL')}>{name}</Text>
          {price ? ` - $${amount}` : ''}
        </Text>
      </Touchable>
    </View>
  );
}
