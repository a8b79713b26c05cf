import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../../components/Heading';
import { cls } from '../../components/theme/classes';

export const HomeScreen = () => (
  <View style={cls('flx-i bg-WHITE')}>
    <HomeHeader />
  </View>
);

/** The heading, and at its side the ways to the account and to another store. */
const HomeHeader = () => (
  <View style={[cls('flx-row aic jcsb gutter'), { marginTop: useSafeAreaInsets().top }]}>
    <Heading level={1}>Home</Heading>
  </View>
);
