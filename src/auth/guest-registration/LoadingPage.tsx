import { ActivityIndicator, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { TEXT } from '../../text/TEXT';

export const LoadingPage = () => (
  <View style={cls('jcc aic gutter h7')}>
    <ActivityIndicator size="large" color={COLORS.PRIMARY} />
    <Text aria-live="polite" style={cls('f_b1 GREY_9 tc mt3')}>
      {TEXT.VIEW_REGISTRATION_ACTION_SHEET_LOADING_PAGE_MESSAGE}
    </Text>
  </View>
);
