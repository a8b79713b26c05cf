import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { MultilineTextInput } from '../../components/inputs/MultilineTextInput';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { MAX_CHARS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';

interface ProductNotesProps {
  note: string;
  onChangeNote: (note: string) => void;
}

export const ProductNotes = ({ note, onChangeNote }: ProductNotesProps) => (
  <View style={cls('gutter')}>
    <Heading level={2}>{TEXT.PRODUCT_NOTES_TITLE}</Heading>
    <MultilineTextInput
      label={TEXT.PRODUCT_NOTES_TITLE}
      placeholder={TEXT.PRODUCT_NOTES_PLACEHOLDER}
      maxLength={MAX_CHARS.PRODUCT_NOTE}
      value={note}
      style={AS_HIGH_AS_ITS_TEXT}
      onChangeText={onChangeNote}
    />
    <View style={DELETE_ROW}>
      {note !== '' && (
        <PillButton
          type={BUTTON_VARIANTS.SECONDARY}
          text={TEXT.DELETE}
          onPress={() => onChangeNote('')}
        />
      )}
    </View>
  </View>
);

const AS_HIGH_AS_ITS_TEXT = { flexGrow: 0, flexBasis: 'auto' } as const;
/** Beside the counter, and kept free: nothing moves at the first letter. */
const DELETE_ROW = { alignSelf: 'flex-start', minHeight: 28, marginTop: -12 } as const;
