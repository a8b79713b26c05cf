import { useRef } from 'react';
import { View } from 'react-native';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import type { LoyaltyFieldValue } from '../LoyaltyProgramRecord';
import { LoyaltyProgramField } from './LoyaltyProgramField';

interface LoyaltyProgramFieldsProps {
  fields: LoyaltyFieldValue[];
  programName: string;
  onFieldChanged: (key: string, value: string) => void;
  /** The last field's return key. The others lead to the next field. */
  onSubmit: () => void;
}

export function LoyaltyProgramFields({ fields, onSubmit, ...props }: LoyaltyProgramFieldsProps) {
  const inputs = useRef<(FieldHandle | null)[]>([]);
  return (
    <View role="form" style={{ gap: 16 }}>
      {fields.map((field, index) => (
        <LoyaltyProgramField
          {...props}
          key={field.key}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          field={field}
          {...(index < fields.length - 1
            ? { returnKeyType: 'next', onSubmitEditing: () => inputs.current[index + 1]?.focus() }
            : { returnKeyType: 'done', onSubmitEditing: onSubmit })}
        />
      ))}
    </View>
  );
}
