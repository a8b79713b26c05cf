import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { ShopperImage } from '../ShopperImage';
import { getShopperName } from './getShopperName';

const ANNIE = { chosen_name: 'Annie', chosen_name_entered: true, last_name: 'Ruiz' };

test.each([
  ['Ana Ruiz', ANNIE, 'Annie R.'],
  ['Ana Ruiz', { ...ANNIE, last_name: '' }, 'Annie'],
  ['Ana Ruiz', { ...ANNIE, chosen_name_entered: false }, 'Ana Ruiz'],
  ['Ana Ruiz', { ...ANNIE, chosen_name: null }, 'Ana Ruiz'],
  ['Ana Ruiz', null, 'Ana Ruiz'],
  ['', undefined, 'Your shopper'],
])('the shopper "%s" with the profile %j is called "%s"', (name, profile, shown) =>
  expect(getShopperName(name, profile)).toBe(shown),
);

test('initials take the place of a picture that fails', () => {
  const initials = () => screen.queryByText('AR', { includeHiddenElements: true });
  render(<ShopperImage name="Annie R." source={{ uri: 'https://a/1.png' }} />);
  expect(initials()).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(initials()).toBeTruthy();
});
