import { useState } from 'react';
import type { LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

/** A program's fields with what the customer has entered. The others are as they are stored, also when that changes. */
export function useEditedFields(program: LoyaltyProgramRecord | undefined) {
  const stored = program?.loyalty_field_values ?? [];
  const [entered, setEntered] = useState<Record<string, string>>({});
  const fields = stored.map((field) => ({ ...field, value: entered[field.key] ?? field.value }));

  const isChanged =
    !program?.identifier || fields.some(({ value }, i) => value !== stored[i]?.value);
  return {
    fields,
    canSave: isChanged && fields.every(({ value }) => value),
    onFieldChanged: (key: string, value: string) => setEntered((now) => ({ ...now, [key]: value })),
  };
}
