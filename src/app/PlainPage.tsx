import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Heading } from '../components/Heading';
import { cls } from '../components/theme/classes';

/** Stands where a screen is still to come, and says which one. */
export const PlainPage = () => (
  <View style={cls('flx-i jcc aic bg-WHITE')}>
    <Heading level={1}>{useRoute().name}</Heading>
  </View>
);
