import { View } from 'react-native';
import { cls } from '../components/theme/classes';

export const AppLoading = () => <View style={cls('hp100 wp100 bg-SECONDARY')} />;
