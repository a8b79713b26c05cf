import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** "1 option", "3 options" */
export const getOptionCountText = ({ length }: readonly unknown[]) =>
  `${length} ${length === 1 ? TEXT.PRODUCT_VARIANT_OPTION : TEXT.PRODUCT_VARIANT_OPTIONS}`;

/** "Select a color and size" */
export function getTitleText(dimensions: readonly { title: string }[]) {
  const leading = dimensions.map(({ title }) => title.toLowerCase());
  const last = leading.pop() ?? TEXT.VARIATION_PICKER_QUANTITY;
  return leading.length
    ? format(TEXT.VARIATION_PICKER_TITLE_SEVERAL, leading.join(', '), last)
    : format(TEXT.VARIATION_PICKER_TITLE, last);
}
