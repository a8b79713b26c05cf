import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from '../../components/inputs/FloatingLabelInput';
import { phoneMaskType } from '../../components/inputs/masks';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import type { LoyaltyFieldValue } from '../LoyaltyProgramRecord';
import { ScanButton } from './ScanButton';

interface LoyaltyProgramFieldProps extends Pick<
  FloatingLabelInputProps,
  'ref' | 'onSubmitEditing' | 'returnKeyType'
> {
  field: LoyaltyFieldValue;
  programName: string;
  onFieldChanged: (key: string, value: string) => void;
}

// The mask keeps it to ten digits. A `maxLength` would cut off a number that is pasted with its country code.
const PHONE = { keyboardType: 'phone-pad', autoComplete: 'tel', mask: phoneMaskType } as const;
const BY_TYPE: Record<string, FloatingLabelInputProps> = {
  number: { keyboardType: 'number-pad' },
  phone: PHONE,
  tel: PHONE,
};

export function LoyaltyProgramField({
  field,
  programName,
  onFieldChanged,
  ...props
}: LoyaltyProgramFieldProps) {
  const change = (value: string) => onFieldChanged(field.key, value);
  const scan = () =>
    NavigationService.push('LoyaltyBarcodeScanner', { onScanSuccess: change, programName });
  return (
    <FloatingLabelInput
      autoComplete="off"
      {...props}
      {...BY_TYPE[field.field_type]}
      label={field.name}
      placeholder={field.name}
      value={field.value ?? ''}
      onChangeText={change}
      autoCapitalize="words"
      autoCorrect={false}
      actionButton={
        field.barcode_scannable && (
          <ScanButton accessibilityLabel={TEXT.LOYALTY_REWARDS_SCAN_ARIA} onPress={scan} />
        )
      }
    />
  );
}
