import { useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { FloatingLabelInput } from '../../components/inputs/FloatingLabelInput';
import { COLUMN } from '../../components/page/PageContext';
import { PageFooter } from '../../components/page/PageFooter';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

/** Takes the number that stands under a barcode. */
export function TypedCode({ onDone }: { onDone: (code: string) => void }) {
  const [text, setText] = useState('');
  const code = text.trim();
  const submit = () => {
    if (code) onDone(code);
  };
  return (
    <View style={cls('layer_1')}>
      <PageFooter>
        <View role="form" style={[COLUMN, cls('flx-row flx-wrap aife max-w8'), { gap: 8 }]}>
          <FloatingLabelInput
            placeholder={TEXT.VIEW_BARCODE_TYPED_CODE_LABEL}
            value={text}
            onChangeText={setText}
            onSubmitEditing={submit}
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            returnKeyType="done"
            style={FIELD}
          />
          <View style={BUTTON}>
            <PrimaryButton text={TEXT.DONE} disabled={!code} onPress={submit} />
          </View>
        </View>
      </PageFooter>
    </View>
  );
}

// Where the field has no room for its label, the button goes under it.
const FIELD = { flexGrow: 100, flexBasis: 224 };
const BUTTON = { flexGrow: 1, flexBasis: 88 };
