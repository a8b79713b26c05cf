import type { CustomerRecord } from '../user/CustomerRecord';
import { buildAddressFailAnalytics } from './buildAddressFailAnalytics';
import { buildIdentifyTracking } from './buildIdentifyTracking';

test.each([
  ['Ana', 'Ana', 'Ana'],
  ['Ana Maria Lopez', 'Ana', 'Lopez'],
  [' Ana', '', 'Ana'],
  [undefined, undefined, undefined],
])('"%s" is known as "%s" and "%s"', (name, first_name, last_name) => {
  const customer = { id: 1, name, isAnonymous: false } as CustomerRecord & { isAnonymous: boolean };
  expect(buildIdentifyTracking(customer)).toMatchObject({ first_name, last_name, user_type: [] });
});

test.each([
  [{ body: { errors: { zip_code: ['is not served yet'] } }, status: 422 }, 'is not served yet'],
  [{ body: { errors: { city: ['is missing'] } }, status: 500 }, 'Service error: Status Code - 500'],
])('an address that is refused with %j says "%s"', (response, error_msg) =>
  expect(buildAddressFailAnalytics({ zip_code: '78664', city: 'Austin' }, response)).toEqual({
    zip_code_entered: '78664',
    error_msg,
    city_name: 'Austin',
  }),
);
