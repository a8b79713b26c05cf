import { View } from 'react-native';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

/** What a page that follows a rating has to say. */
export const Message = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={[cls('gutter-h pt4 asc wp100'), MESSAGE_WIDTH]}>
    <Heading level={1} style={cls('f_ft1 tc mb2')}>
      {title}
    </Heading>
    <Text style={cls('f_b1 GREY_8 tc')}>{subtitle}</Text>
  </View>
);
const MESSAGE_WIDTH = { maxWidth: 520 };
