/*
 * Shows the colours of a product as a row of radio buttons and passes a press on to selectOption.
 * One look is picked for the whole row from what the data offers, and it also decides the width
 * that OptionRow uses for its spacing. The options and their state come in as props, while the
 * pictures come from the products in VariationsContext.
 */
import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { ColorSwatch } from '../cards/ColorSwatch';
import { ProductPicture } from '../ProductPicture';
import { OptionBox } from './OptionBox';
import { type Option, OptionRow, type PickerProps } from './OptionRow';
import { VariationsContext } from './VariationsContext';

type LookProps = Option & { isSelected: boolean };

/** In a lower one, pictures of the usual size push the sheet's button out of sight. */
const LOW_WINDOW = 430;

/** Colours, all in one look: pictures of the product, else swatches, else names. */
export function ColorVariationPicker(props: PickerProps) {
  const { options, getIsSelected, getIsAvailable, selectOption } = props;
  const { products } = use(VariationsContext);
  // A single product without a picture turns pictures off for the whole row. The length check is
  // needed because every is true for an empty list.
  const hasPictures =
    props.isFromVariationActionSheet &&
    products.length > 0 &&
    products.every(({ image_url }) => image_url);
  const hasSwatches = options.every(({ swatch_url }) => swatch_url);
  const Look = hasPictures ? Picture : hasSwatches ? Swatch : OptionBox;
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  // With its frame around it a picture has 136.
  const width = hasPictures ? (isLow ? 100 : 140) : hasSwatches ? 54 : undefined;

  // OptionRow widens its gaps by this width on a phone. Four pictures of 140 in a window of 390
  // don't fit: room is 390 - 16 - 70 = 304, which holds two steps of 148, so the gap becomes 304 /
  // 2 - 140 = 12 and the third picture is cut in half at the edge.
  return (
    <OptionRow
      {...props}
      optionWidth={width}
      renderOption={(option) => {
        const isSelected = getIsSelected(option.name);
        const label = isSelected ? TEXT.VARIATION_COLOR_A11Y_SELECTED : TEXT.VARIATION_COLOR_A11Y;
        return (
          <Touchable
            role="radio"
            aria-label={format(label, option.name)}
            selected={isSelected}
            disabled={!getIsAvailable(option.name)}
            onPress={() => selectOption(option.name)}
            style={[cls(Look === Swatch ? 'br5' : 'br2'), { width }]}
          >
            <Look {...option} isSelected={isSelected} />
          </Touchable>
        );
      }}
    />
  );
}

function Picture({ name, isSelected }: LookProps) {
  const { products } = use(VariationsContext);
  // Several sizes can share a colour; the last product of that colour lends its picture.
  const url = products.findLast(({ color }) => color === name)?.image_url;
  return (
    <View>
      <View style={[cls('b2'), styles.frame, cls(isSelected ? 'b--TEAL' : 'b--WHITE')]}>
        <ProductPicture url={url} />
      </View>
      <Text numberOfLines={1} style={[cls('mt1 tc f_b2'), cls(isSelected ? 'GREY_9' : 'GREY_6')]}>
        {name}
      </Text>
    </View>
  );
}

/**
 * The border is there in both states, transparent when not selected, so that selecting moves
 * nothing.
 */
const Swatch = ({ swatch_url = '', isSelected }: LookProps) => (
  <View
    style={[cls('aic jcc b2 br5'), styles.swatch, cls(isSelected ? 'b--TEAL' : 'b--TRANSPARENT')]}
  >
    <ColorSwatch url={swatch_url} size={40} />
  </View>
);

const styles = StyleSheet.create({
  frame: { borderRadius: 10 },
  swatch: { height: 54 },
});
