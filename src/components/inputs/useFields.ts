import { useState } from 'react';

/**
 * The texts of a form and whether all of them are valid. Where nobody has typed they follow `initial`: an earlier save
 * or another device may change it. `{...field('email')}` connects an input that validates.
 */
export function useFields<Name extends string>(initial: Record<Name, string>) {
  const [typed, setTyped] = useState<Partial<Record<Name, string>>>({});
  const values: Record<Name, string> = { ...initial, ...typed };
  const [valid, setValid] = useState<Partial<Record<Name, boolean>>>({});
  return {
    values,
    areValid: Object.keys(initial).every((name) => valid[name as Name]),
    field: (name: Name) => ({
      value: values[name],
      onChangeText: (text: string) => setTyped((now) => ({ ...now, [name]: text })),
      onValidationChange: ({ isValid }: { isValid: boolean }) =>
        setValid((now) => ({ ...now, [name]: isValid })),
    }),
  };
}
export type Fields<Name extends string> = ReturnType<typeof useFields<Name>>;
