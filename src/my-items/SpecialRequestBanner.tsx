import { View } from 'react-native';
import { Touchable } from '../components/buttons/Touchable';
import { useOneShot } from '../components/hooks/useOneShot';
import { Image } from '../components/pictures/Image';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import picture from '../images/special-request.png';
import { NavigationService } from '../navigation/NavigationService';
import { TEXT } from '../text/TEXT';

/** Ends a list of products with the way to ask for what it lacks. */
export const SpecialRequestBanner = () => (
  <Touchable
    aria-label={TEXT.VIEW_SPECIAL_REQUEST_BANNER_BUTTON_TEXT}
    onPress={useOneShot(() => NavigationService.push('SpecialRequest'))}
    style={cls('flx-row aic jcc gutter bg-GREY_05')}
  >
    <Image source={picture} style={[cls('mr3'), PICTURE]} />
    <View style={{ flexShrink: 1 }}>
      <Text style={cls('f_c1 GREY_9')}>{TEXT.VIEW_SPECIAL_REQUEST_BANNER_HEADER_CANT_FIND}</Text>
      <Text numberOfLines={2} style={cls('mt1 f_b3 GREY_6')}>
        {TEXT.VIEW_SPECIAL_REQUEST_BANNER_ASK_SHOPPER}
      </Text>
      <Text style={cls('mt2 f_bt1 TEAL')}>{TEXT.VIEW_SPECIAL_REQUEST_BANNER_BUTTON_TEXT}</Text>
    </View>
  </Touchable>
);

const PICTURE = { width: 75, height: 75 };
