import { displayLarkoAPIError } from './displayLarkoAPIError';

test.each([
  [{ base: ['One.', 'Two.'] }, 'One.,Two.'],
  [{ errors: 'A text.' }, 'A text.'],
  [{ errors: ['One', 'Two'] }, 'One. Two'],
  [
    {
      errors: [
        { type: 'Card', message: 'declined' },
        { type: 'x', message: 'y' },
      ],
    },
    'Card: declined',
  ],
  [{ errors: { zip_code: ['is not served yet'] } }, 'Zip Code is not served yet.'],
  [{ errors: { base: 'no', EMAIL: ['a', 'b'] } }, ' no.Email a,b.'],
  [{ status: 500, statusText: 'Server Error' }, 'Server Error. Response status was 500'],
  [{ status: 500, statusText: '', error: null }, 'Response status was 500'],
  [{ message: 'Plain.', error: { message: 'Unseen.' } }, 'Plain.'],
  [{ status: 422, error: { message: 'Declined.' } }, 'Declined.'],
  [{ error: { message: '', email: ['is taken', 'x'] } }, 'is taken'],
  [{ error: { email: 'is taken' } }, 'is taken'],
  [new TypeError('Network request failed'), 'No internet connection. Please try again in a bit.'],
  [{ base: 'no list', errors: 'A text.' }, 'A text.'],
  [{ error: { details: { code: 7 } } }, ''],
  [{ message: { code: 7 } }, ''],
  [undefined, ''],
  [{ errors: null }, ''],
  ['<html>', ''],
])('%j says "%s"', (error, text) => expect(displayLarkoAPIError(error)).toBe(text));
