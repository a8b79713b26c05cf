import { parseAddress } from './parseAddress';

const part = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });
const STREET = [
  part('12', 'street_number'),
  part('Elm Street', 'route'),
  { long_name: 'New York', short_name: 'NY', types: ['administrative_area_level_1', 'political'] },
  part('11201', 'postal_code'),
];
const BROOKLYN = part('Brooklyn', 'political', 'sublocality', 'sublocality_level_1');
const known = { street1: '12 Elm Street', street2: '', state: 'NY', zip_code: '11201' };

test.each([
  [
    'a flat in a town',
    [...STREET, part('Albany', 'locality', 'political'), BROOKLYN, part('4B', 'subpremise')],
    { ...known, city: 'Albany', street2: '4B' },
  ],
  ['a borough, which is no town', [...STREET, BROOKLYN], { ...known, city: 'Brooklyn' }],
  [
    'a street without a number',
    [part('Elm Street', 'route')],
    { street1: 'Elm Street', street2: '', city: '', state: '', zip_code: '' },
  ],
  ['a forest', [part('Elm Forest', 'natural_feature'), part('Albany', 'locality')], undefined],
  ['nothing', undefined, undefined],
])('the address of %s', (_, address_components, address) => {
  expect(parseAddress({ address_components })).toEqual(address);
});
