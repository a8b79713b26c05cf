import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { PillButton } from '../../components/buttons/PillButton';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import type { LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

interface LoyaltyProgramListItemProps {
  program: LoyaltyProgramRecord;
  onPress: (program: LoyaltyProgramRecord) => void;
}

export function LoyaltyProgramListItem({ program, onPress }: LoyaltyProgramListItemProps) {
  const { name, identifier, store } = program;
  return (
    <View {...groupNamed(name)} style={cls('flx-row aic gutter')}>
      <View aria-hidden style={cls('ba b--WHITE br4 ovh')}>
        <Image url={store.circular_image_url} style={{ width: 48, height: 48 }} />
      </View>
      <View accessible style={cls('flx-i mh3')}>
        {!!identifier && <Text style={cls('f_b2 GREY_6')}>{name}</Text>}
        <Text style={cls('f_b1 GREY_9')}>{identifier || name}</Text>
      </View>
      <PillButton
        type="secondary"
        text={identifier ? TEXT.LOYALTY_REWARDS_EDIT : TEXT.LOYALTY_REWARDS_ADD}
        onPress={() => onPress(program)}
        style={cls('min-w5')}
      />
    </View>
  );
}
