import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { asCustomer } from '../../../test/asCustomer';
import { showScreen } from '../../../test/showScreen';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { CriteoService } from '../../analytics/CriteoService';
import { FittedImage } from '../../components/pictures/FittedImage';
import { Image } from '../../components/pictures/Image';
import { NavigationService } from '../../navigation/NavigationService';
import { normalizeProduct } from '../../products/normalizeProduct';
import type { ProductRecord, VariationProduct } from '../../products/ProductRecord';
import { getZarvoProducts } from '../getZarvoProducts';
import { variationSheets } from '../routes';
import { ProductDetailsPriceAndSize } from './ProductDetailsPriceAndSize';
import { useVariations } from './useVariations';
import { VariationPicker } from './VariationPicker';
import { VariationsContext } from './VariationsContext';
import { withVariantData } from './withVariantData';

const SOAP = normalizeProduct({ id: 1, name: 'Soap', price: 4, size: '8 oz' });
const ON_SALE = { ...SOAP, onSale: true, salePrice: 3 };

test.each([
  [SOAP, {}, 'Price: $4.00, 8 ounces'],
  [SOAP, { price: 8, salePrice: 6, size: '16 oz' }, 'On sale for $6.00, was $8.00, 16 ounces'],
  [ON_SALE, { price: 0 }, 'On sale for $3.00, was $4.00, 8 ounces'],
  [ON_SALE, { price: 8, salePrice: 0 }, 'Price: $8.00, 8 ounces'],
])('the price line %# with the variation %j says "%s"', (product, variation, label) => {
  render(<ProductDetailsPriceAndSize product={withVariantData(product, variation)} />);
  expect(screen.getByLabelText(label)).toBeTruthy();
});

const COLORS = ['Red', 'Blue', 'Green', 'Black', 'White', 'Pink'];
/** Pink, the last colour, has only the addresses that are given. */
function soapIn(id: number, { image_url = '', swatch_url = '' } = {}): ProductRecord {
  const isPink = (name: string) => name === 'Pink';
  const options = COLORS.map((name) => ({ name, swatch_url: isPink(name) ? swatch_url : name }));
  const variationProducts = COLORS.map(
    (color, product_id) =>
      ({ product_id, color, image_url: isPink(color) ? image_url : color }) as VariationProduct,
  );
  const dimension = {
    component_type: 'color_image',
    key: 'color',
    title: 'Color',
    options,
  } as const;
  const parent = { product_id: 9, relationship: '', total_colors: 6, variationProducts };
  return { ...SOAP, id, parent: { ...parent, variationDimensions: [dimension] } };
}
const Pickers = ({ product, inSheet }: { product: ProductRecord; inSheet?: boolean }) => (
  <VariationsContext value={useVariations(product)}>
    <VariationPicker isFromVariationActionSheet={inSheet} />
  </VariationsContext>
);

test.each([
  ['pictures', true, { image_url: 'a', swatch_url: 'b' }],
  ['swatches', false, { image_url: 'a', swatch_url: 'b' }],
  ['swatches', true, { swatch_url: 'b' }],
  ['names', true, {}],
])('colours show as %s (in the sheet: %s) when the last has %j', async (look, inSheet, pink) => {
  await showScreen(<Pickers product={soapIn(9, pink)} inSheet={inSheet} />);
  const pictures = screen.UNSAFE_queryAllByType(FittedImage).length;
  const swatches = screen.UNSAFE_queryAllByType(Image).length;
  expect(pictures ? 'pictures' : swatches ? 'swatches' : 'names').toBe(look);
});

test.each([
  [4, []],
  [5, [[{ x: 484, animated: true }]]],
])('opened with option %i chosen, the row scrolls %j', async (index, calls) => {
  render(<Pickers product={soapIn(index)} />, withProviders);
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance as { scrollTo: jest.Mock };
  scrollTo.mockClear();
  const option = screen.getByRole('radio', { name: /selected/ });
  let place = option.parent!;
  while (!place.props.onLayout || place.props.role || place.props.accessibilityRole)
    place = place.parent!;
  fireEvent(place, 'layout', { nativeEvent: { layout: { x: index * 100 } } });
  await wait(2000);
  expect(scrollTo.mock.calls).toEqual(calls);
});

test('the picture is never that of another colour, also where the chosen one has none', () => {
  const red = soapIn(0);
  const imageAssets = { ...red.imageAssets, thumbnail: 'Red, small' };
  const { result } = renderHook(() => useVariations({ ...red, imageAssets }));
  expect(result.current.imageAssets).toMatchObject({ thumbnail: 'Red, small', images: ['Red'] });
  act(() => result.current.createGettersSetters('color').selectOption('Pink'));
  expect(result.current.imageAssets).toMatchObject({ thumbnail: undefined, images: [''] });
});

const RED_XL = 10104;
test.each([
  ['the product that was advertised', [], 1],
  ['none of its siblings', [/^Blue option/, 'Size S'], 0],
])('the sponsor pays for %s', async (_, choices, times) => {
  await asCustomer('dee@example.com');
  const sendBeacon = jest.spyOn(CriteoService, 'sendBeacon').mockClear().mockReturnValue(undefined);
  const [shirt] = await getZarvoProducts([RED_XL]);
  await showScreens({ SearchScreen: () => () => null, ...variationSheets });
  const product = { ...shirt!, beacons: { onClickBeacon: '//ads/click' } };
  act(() => NavigationService.push('VariationPickerActionSheetOrModal', { product }));
  await wait(1000);
  for (const name of [...choices, 'Add to cart']) {
    fireEvent.press(screen.getByLabelText(name));
    await wait(1000);
  }
  expect(sendBeacon).toHaveBeenCalledTimes(times);
  screen.getByLabelText('1 product in Cart');
});
