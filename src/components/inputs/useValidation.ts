import { useLayoutEffect, useRef, useState } from 'react';
import { VALIDATION_STEP_INITIAL, type Validator } from './validators';

/**
 * Which failure a field shows, by the step it has reached. The screen hears of its validity only when
 * that changes, and a field counts as not valid until then.
 */
export function useValidation(
  value: string,
  validators: Validator[],
  onValidationChange: (validity: { isValid: boolean }) => void,
) {
  const [step, setStep] = useState(VALIDATION_STEP_INITIAL);
  const reported = useRef(false);
  const results = validators.map((validate) => validate(value));
  const isValid = results.every((result) => result.isValid);
  // Before the next key: a form is often sent right after its last character.
  useLayoutEffect(() => {
    if (isValid === reported.current) return;
    reported.current = isValid;
    onValidationChange({ isValid });
  });
  return {
    failure: results.find((result) => !result.isValid && result.validationStep <= step),
    isValid: () => reported.current,
    raiseStep: (reached: number) => setStep((current) => Math.max(current, reached)),
  };
}
