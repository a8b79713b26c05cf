import { useRef } from 'react';
import { View } from 'react-native';
import { type FieldHandle, FloatingLabelInput } from '../../components/inputs/FloatingLabelInput';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { AUTOFILL } from './autofill';

type Lines = Record<keyof typeof AUTOFILL, string>;
interface AddressFieldsProps {
  lines: Lines;
  onChange: (change: Partial<Lines>) => void;
  /** The last field's return key. */
  onSubmit: () => void;
}

export function AddressFields({ lines, onChange, onSubmit }: AddressFieldsProps) {
  const street2 = useRef<FieldHandle>(null);
  const city = useRef<FieldHandle>(null);
  const state = useRef<FieldHandle>(null);
  const zip = useRef<FieldHandle>(null);
  const line = (name: keyof Lines) => ({
    ...AUTOFILL[name],
    value: lines[name],
    autoCorrect: false,
    onChangeText: (text: string) => onChange({ [name]: text }),
    returnKeyType: name === 'zip_code' ? ('done' as const) : ('next' as const),
    autoCapitalize: name === 'zip_code' ? ('none' as const) : ('words' as const),
  });
  return (
    <View role="form" style={[cls('gutter'), { gap: 12 }]}>
      <FloatingLabelInput
        {...line('street1')}
        autoFocus
        placeholder={TEXT.STREET}
        onSubmitEditing={() => street2.current?.focus()}
      />
      <FloatingLabelInput
        {...line('street2')}
        ref={street2}
        placeholder={TEXT.STREET_DETAIL}
        onSubmitEditing={() => city.current?.focus()}
      />
      <FloatingLabelInput
        {...line('city')}
        ref={city}
        placeholder={TEXT.CITY}
        onSubmitEditing={() => state.current?.focus()}
      />
      <View style={[cls('flx-row'), { gap: 12 }]}>
        <FloatingLabelInput
          {...line('state')}
          ref={state}
          placeholder={TEXT.STATE}
          onSubmitEditing={() => zip.current?.focus()}
          style={cls('flx-i')}
        />
        <FloatingLabelInput
          {...line('zip_code')}
          ref={zip}
          placeholder={TEXT.ZIP}
          keyboardType="number-pad"
          onSubmitEditing={onSubmit}
          style={cls('flx-i')}
        />
      </View>
    </View>
  );
}
