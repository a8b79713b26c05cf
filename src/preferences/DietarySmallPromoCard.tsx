import { View } from 'react-native';
import { Touchable } from '../components/buttons/Touchable';
import { useOneShot } from '../components/hooks/useOneShot';
import { Image } from '../components/pictures/Image';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import picture from '../images/dietary-preferences.png';
import { usePromoWidthStyle } from '../shelves/usePromoWidthStyle';
import { TEXT } from '../text/TEXT';

interface DietarySmallPromoCardProps {
  index: number;
  onPress: (card: { index: number }) => void;
}

/** The way to the dietary quiz, in front of the small promotions. It stays when the quiz has been taken. */
export const DietarySmallPromoCard = ({ index, onPress }: DietarySmallPromoCardProps) => (
  <Touchable
    onPress={useOneShot(() => onPress({ index }))}
    style={[cls('flx-row mr2 br2 layer_1'), usePromoWidthStyle({ isSmallPromo: true })]}
  >
    <View style={[cls('wp30'), { minHeight: 104 }]}>
      <Image source={picture} style={[cls('absolute wp100 hp100 rm-contain'), MIRRORED]} />
    </View>
    <View style={[cls('flx-i jcc pv2'), { paddingHorizontal: 12 }]}>
      <Text numberOfLines={2} adjustsFontSizeToFit style={cls('f_c1 GREY_9')}>
        {TEXT.PREFERENCES_HOME_BANNER_TITLE}
      </Text>
      <View style={cls('asfs mt2 ph3 pv1 br5 bg-PURPLE')}>
        <Text style={cls('tc f_bt2 WHITE')}>{TEXT.PREFERENCES_HOME_BANNER_DESCRIPTION}</Text>
      </View>
    </View>
  </Touchable>
);

const MIRRORED = { transform: [{ scaleX: -1 }] };
