import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';

/** The customer's own words, or the way to add some. */
export function CommentBlock({ orderId, comment }: { orderId: number; comment?: string }) {
  const edit = useOneShot(() => NavigationService.push('AddCustomFeedback', { orderId }));
  if (!comment)
    return (
      <Touchable onPress={edit} style={cls('flx-row aic asc pa2')}>
        <Icon name="edit" size={16} color="TEAL" />
        <Text style={cls('ml2 f_bt1 TEAL')}>{TEXT.ADD_CUSTOM_FEEDBACK}</Text>
      </Touchable>
    );
  return (
    <View>
      <View style={cls('flx-row aic jcsb mb2')}>
        <Heading level={2} style={cls('f_c1')}>
          {TEXT.CUSTOM_FEEDBACK}
        </Heading>
        <PillButton type={BUTTON_VARIANTS.TERTIARY} text={TEXT.PILL_BUTTON_EDIT} onPress={edit} />
      </View>
      <Text style={cls('f_b2 GREY_6')}>{comment}</Text>
    </View>
  );
}
