import { useRef } from 'react';
import { View } from 'react-native';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import type { LoyaltyFieldValue } from '../LoyaltyProgramRecord';
import { LoyaltyProgramField } from './LoyaltyProgramField';

interface LoyaltyProgramFieldsProps {
  fields: LoyaltyFieldValue[];
  programName: string;
  onFieldChanged: (key: string, value: string) => void;
}

/** The return key leads from each field to the next. */
export function LoyaltyProgramFields({ fields, ...props }: LoyaltyProgramFieldsProps) {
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
          onSubmitEditing={() => inputs.current[index + 1]?.focus()}
        />
      ))}
    </View>
  );
}
