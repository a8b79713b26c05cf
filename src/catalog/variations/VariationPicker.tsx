import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VARIATION_COMPONENT_TYPE } from '../../config/constants';
import { ColorVariationPicker } from './ColorVariationPicker';
import { TextVariationPicker } from './TextVariationPicker';
import { VariationsContext } from './VariationsContext';

interface VariationPickerProps {
  isFromVariationActionSheet?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getVariationComponent = (type: string) =>
  type === VARIATION_COMPONENT_TYPE.COLOR_IMAGE ? ColorVariationPicker : TextVariationPicker;

/** One picker for each dimension. They bring their own gutters. */
export function VariationPicker({ isFromVariationActionSheet, style }: VariationPickerProps) {
  const { dimensions, createGettersSetters } = use(VariationsContext);
  return (
    <View style={style}>
      {dimensions.map(({ component_type, key, title, options }) => {
        const Picker = getVariationComponent(component_type);
        return (
          <Picker
            key={key}
            {...{ title, options, isFromVariationActionSheet }}
            {...createGettersSetters(key)}
          />
        );
      })}
    </View>
  );
}
