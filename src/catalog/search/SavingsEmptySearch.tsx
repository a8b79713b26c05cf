/*
 * Fills the screen when a search of the deals finds nothing: a picture, a heading, a sentence with
 * the term in it, and a button that goes back one screen.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { WINDOW } from '../../config/WINDOW';
import specialRequest from '../../images/special-request.png';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Says that a search of the deals has found none, and leads back to them. */
export function SavingsEmptySearch({ searchQuery }: { searchQuery: string }) {
  // Taken from the hook, so `goBack` starts from the screen that holds this page.
  const navigation = useNavigation();
  return (
    <View style={cls('aic jcc flx-i gutter-h mb6')}>
      <Image source={specialRequest} style={[cls('mb3 rm-contain'), PICTURE]} />
      <Heading level={1} style={cls('f_t1 GREY_9')}>
        {TEXT.SAVINGS_SEARCH_EMPTY_STATE_TITLE}
      </Heading>
      <Text style={cls('max-wp100 f_b1 GREY_9 tc mt1 mb4')}>
        {format(TEXT.SAVINGS_SEARCH_EMPTY_STATE_SUBTEXT, searchQuery)}
      </Text>
      <PrimaryButton
        text={TEXT.SAVINGS_SEARCH_EMPTY_STATE_BUTTON_TEXT}
        style={cls('wp100')}
        onPress={() => navigation.goBack()}
      />
    </View>
  );
}

/**
 * Worked out once, when the module loads, so a later change of the window does not reach it. A
 * width of 375 gives 181 by about 186. The height stops growing at a width of about 856, the width
 * at about 1036.
 */
const PICTURE = {
  width: Math.min((181 / 375) * WINDOW.WIDTH, 500),
  height: Math.min((154 / 310) * WINDOW.WIDTH, 425),
  // In a low window the texts and the button come first.
  flexShrink: 1,
};
