import { View } from 'react-native';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

export const FeedbackSheetHeader = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={cls('wp100')}>
    <Heading level={2} style={cls('f_t2 gutter-h GREY_9')}>
      {title}
    </Heading>
    <Text style={cls('f_b1 gutter-h mt2 GREY_6 mb2')}>{subtitle}</Text>
  </View>
);
