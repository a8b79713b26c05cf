import { useState } from 'react';
import type { LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

/** A program's fields with what the customer has entered. That is dropped only when the stored fields change. */
export function useEditedFields(program: LoyaltyProgramRecord | undefined) {
  const stored = program?.loyalty_field_values ?? [];
  const [source, setSource] = useState(stored);
  const [fields, setFields] = useState(stored);
  if (JSON.stringify(stored) !== JSON.stringify(source)) {
    setSource(stored);
    setFields(stored);
  }

  const isChanged =
    !program?.identifier || fields.some(({ value }, i) => value !== stored[i]?.value);
  return {
    fields,
    canSave: isChanged && fields.every(({ value }) => value),
    onFieldChanged: (key: string, value: string) =>
      setFields((now) => now.map((field) => (field.key === key ? { ...field, value } : field))),
  };
}
