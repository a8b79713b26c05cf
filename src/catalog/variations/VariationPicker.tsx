/*
 * Draws the pickers for the dimensions found in VariationsContext and connects each to its own
 * getters and setter. A press runs through the wrapped setter, which changes the selection and
 * then clears the toast that asked for a choice. With no dimensions only an empty View is left.
 */
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { hideToast } from '../../components/toast/toastActions';
import { getToastState } from '../../components/toast/toastSelectors';
import { VARIATION_COMPONENT_TYPE } from '../../config/constants';
import type { RootState } from '../../state/rootReducer';
import { ColorVariationPicker } from './ColorVariationPicker';
import { TextVariationPicker } from './TextVariationPicker';
import { VariationsContext } from './VariationsContext';

interface VariationPickerProps {
  isFromVariationActionSheet?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Any type other than the colour one, even an unknown one, falls back to names in boxes.
 */
const getVariationComponent = (type: string) =>
  type === VARIATION_COMPONENT_TYPE.COLOR_IMAGE ? ColorVariationPicker : TextVariationPicker;

/** One picker for each dimension. They bring their own gutters. */
export function VariationPicker({ isFromVariationActionSheet, style }: VariationPickerProps) {
  const { dimensions, createGettersSetters } = use(VariationsContext);
  const dispatch = useDispatch();
  // The selector returns a boolean, so other changes to the toast state don't render the pickers
  // again. The type is checked to leave toasts about other matters alone.
  const isAsking = useSelector((state: RootState) => {
    const { visible, type } = getToastState(state);
    return visible && type === 'MISSING_VARIATION_TOAST';
  });
  return (
    <View style={style}>
      {dimensions.map(({ component_type, key, title, options }) => {
        const Picker = getVariationComponent(component_type);
        // The setter is taken out of the getters because the picker gets the wrapped one in its
        // place.
        const { selectOption, ...getters } = createGettersSetters(key);
        const select = (name?: string) => {
          selectOption(name);
          // The question is answered, and on a phone its toast lies over the sheet's button.
          if (isAsking) dispatch(hideToast());
        };
        return (
          <Picker
            key={key}
            {...{ title, options, isFromVariationActionSheet }}
            {...getters}
            selectOption={select}
          />
        );
      })}
    </View>
  );
}
