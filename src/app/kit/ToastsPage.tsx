import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Heading } from '../../components/Heading';
import { ICONS } from '../../components/ICONS';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { showToast } from '../../components/Toast/toastActions';
import { Touchable } from '../../components/Touchable';

const TOASTS = {
  Added: showToast({
    type: 'ADD_ITEM_TO_CART_TOAST',
    toastProps: {
      icon: { name: ICONS.CHECK_CIRCLE_FILLED, color: 'TEAL', backgroundColor: 'WHITE' },
      text: 'Item has been added to cart.',
    },
  }),
  Variation: showToast({
    type: 'MISSING_VARIATION_TOAST',
    toastProps: { text: 'Please select a size' },
  }),
  One: showToast({
    type: 'MISSING_VARIATION_TOAST',
    toastId: 'same',
    toastProps: { text: 'First text' },
  }),
  Other: showToast({
    type: 'MISSING_VARIATION_TOAST',
    toastId: 'same',
    toastProps: { text: 'Text that took its place' },
  }),
  Stays: showToast({
    type: 'CHANGE_STORE_TO_ADD_ITEM',
    actionable: true,
    toastProps: { text: 'Switch store locations\nto add to cart.' },
  }),
  Acts: showToast({
    type: 'CANNOT_OPEN_CUSTOM_PRODUCT',
    actionable: true,
    toastProps: {
      text: 'Special request items cannot be viewed. This one is long enough for two lines.',
    },
    onPress: () => console.log('pressed'),
  }),
};

export function ToastsPage() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  return (
    <View style={cls('flx-i gutter bg-OATMEAL')}>
      <Heading level={1}>Toasts</Heading>
      {Object.entries(TOASTS).map(([name, action]) => (
        <Touchable key={name} style={cls('pv3')} onPress={() => dispatch(action)}>
          <Text style={cls('f_b1 TEAL')}>{name}</Text>
        </Touchable>
      ))}
      <Touchable style={cls('pv3')} onPress={() => navigation.navigate('base' as never)}>
        <Text style={cls('f_b1 TEAL')}>Leave</Text>
      </Touchable>
    </View>
  );
}
