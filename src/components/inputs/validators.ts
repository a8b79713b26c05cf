import { isLuhnNumber, isValidCardLength } from './cardNumber';

/** How far a field has come. It only ever rises, and a failure shows from its own step on. */
export const VALIDATION_STEP_INITIAL = 0;
export const VALIDATION_STEP_FOCUS = 1;
export const VALIDATION_STEP_FIRST_ENTRY = 2;
export const VALIDATION_STEP_BLUR = 3;

export interface ValidationResult {
  isValid: boolean;
  message: string;
  validationStep: number;
}
export type Validator = (value?: string) => ValidationResult;

const rule =
  (isValid: (value: string) => boolean, message: string, validationStep: number): Validator =>
  (value = '') => ({ isValid: isValid(value), message, validationStep });

export const MinLength = (n: number, message: string, step = VALIDATION_STEP_BLUR) =>
  rule((value) => value.length >= n, message, step);

export const IsRequired = (message: string, step = VALIDATION_STEP_FIRST_ENTRY) =>
  rule((value) => value.trim() !== '', message, step);

export const NotEqualTo = (other: string, message: string, step = VALIDATION_STEP_FIRST_ENTRY) =>
  rule((value) => value !== other, message, step);

export const Pattern = (expression: RegExp, message: string, step = VALIDATION_STEP_BLUR) =>
  rule((value) => value.search(expression) >= 0, message, step);

const ATOM = String.raw`[^\s@"<>()[\]\\.,;:]+`;
const EMAIL = new RegExp(
  String.raw`^(${ATOM}(\.${ATOM})*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$`,
  'i',
);
export const Email = (message: string) => Pattern(EMAIL, message);

/** Exactly the ten digits, as the phone mask stores them. */
export const Phone = (message: string) => Pattern(/^\d{10}$/, message);

/** Shows what the server said about a code, as long as there is a code. */
export const PromoCode = (code?: string, serverMessage?: string) =>
  rule(() => !code || !serverMessage, serverMessage ?? '', VALIDATION_STEP_BLUR);

// Part of the kit, though no field uses them now.

export const MaxLength = (n: number, message: string, step = VALIDATION_STEP_FOCUS) =>
  rule((value) => value.length <= n, message, step);

export const ExactLength = (n: number, message: string, step = VALIDATION_STEP_BLUR) =>
  rule((value) => value.length === n, message, step);

export const IsValidCardNumber = (message: string, step = VALIDATION_STEP_BLUR) =>
  rule((value) => isLuhnNumber(value) && isValidCardLength(value), message, step);

export const Card = (message: string) => IsValidCardNumber(message);

/** MMYY */
export const ValidDate = (message: string) => Pattern(/^(0[1-9]|1[0-2])\d\d$/, message);

/** MMYY again. A card is good to the end of its month. */
export function ExpiredDate(message: string, now = new Date()) {
  const thisMonth = (now.getFullYear() % 100) * 100 + now.getMonth() + 1;
  return rule(
    (value) => {
      const date = value.padStart(4, '0');
      return parseInt(date.slice(2, 4) + date.slice(0, 2), 10) >= thisMonth;
    },
    message,
    VALIDATION_STEP_BLUR,
  );
}

const result = (isValid: boolean, message: string): ValidationResult => ({
  isValid,
  message,
  validationStep: VALIDATION_STEP_BLUR,
});
export const AlwaysTrue = (message: string) => result(true, message);
export const AlwaysFalse = (message: string) => result(false, message);
