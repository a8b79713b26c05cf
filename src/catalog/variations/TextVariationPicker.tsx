/*
 * Shows the options of a dimension as boxes with names, in a row of radio buttons. No optionWidth
 * is passed on, as the boxes are as wide as their names, so OptionRow keeps its plain gap.
 */
import { Touchable } from '../../components/buttons/Touchable';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { OptionBox } from './OptionBox';
import { OptionRow, type PickerProps } from './OptionRow';

/** Sizes. One that the chosen colour does not come in is struck through. */
export function TextVariationPicker(props: PickerProps) {
  const { getIsSelected, getIsAvailable, selectOption } = props;
  return (
    <OptionRow
      {...props}
      renderOption={({ name }) => {
        const isSelected = getIsSelected(name);
        // One value decides the label, the disabled press and the stroke, so the three can't
        // disagree.
        const isAvailable = getIsAvailable(name);
        return (
          <Touchable
            role="radio"
            aria-label={format(labelOf(isAvailable, isSelected), name)}
            selected={isSelected}
            disabled={!isAvailable}
            onPress={() => selectOption(name)}
            style={cls('br2')}
          >
            <OptionBox name={name} isSelected={isSelected} isStruck={!isAvailable} />
          </Touchable>
        );
      }}
    />
  );
}

/**
 * Being unavailable outranks being selected, as it does for the text colour in OptionBox.
 */
function labelOf(isAvailable: boolean, isSelected: boolean) {
  if (!isAvailable) return TEXT.VARIATION_SIZE_A11Y_UNAVAILABLE;
  return isSelected ? TEXT.VARIATION_SIZE_A11Y_SELECTED : TEXT.VARIATION_SIZE_A11Y;
}
