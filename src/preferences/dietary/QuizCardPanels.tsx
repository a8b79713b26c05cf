import { useRef } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PillButton } from '../../components/buttons/PillButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useMount } from '../../components/hooks/useMount';
import { Text } from '../../components/text/Text';
import { TextLink } from '../../components/text/TextLink';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { trackCardButton } from './dietaryAnalytics';
import { LINK_LOOK } from './LINK_LOOK';
import { useDietaryTexts } from './useDietaryTexts';

const PILL = { type: BUTTON_VARIANTS.PURPLE_SECONDARY, alternativePill: true };

export function QuestionPanel({ onDecline }: { onDecline: () => void }) {
  const { question } = useDietaryTexts();
  const decline = (button: 'NO' | 'DONT_SHOW') => () => {
    trackCardButton(button);
    expectStrayTap();
    onDecline();
  };
  return (
    <>
      <Text role="heading" aria-level={2} style={cls('f_c1 GREY_9')}>
        {question}
      </Text>
      <View style={cls('flx-row mt2')}>
        <PillButton {...PILL} text={TEXT.PREFERENCES_CARD_YES} onPress={openQuiz} />
        <PillButton
          {...PILL}
          text={TEXT.PREFERENCES_CARD_NO}
          onPress={decline('NO')}
          style={cls('ml2')}
        />
      </View>
      <Touchable onPress={decline('DONT_SHOW')} style={cls('asfs mt3')}>
        <Text style={cls('f_b3 GREY_6 underline')}>{TEXT.PREFERENCES_CARD_DONT_SHOW_AGAIN}</Text>
      </Touchable>
    </>
  );
}

function openQuiz() {
  trackCardButton('YES');
  NavigationService.navigate('DietaryPreferencesScreen', { isQuiz: true });
}

export function ThankYouPanel({ onClose }: { onClose: () => void }) {
  // The button that had the focus has gone with the question.
  const title = useRef<View>(null);
  useMount(() => setFocus(title));
  const close = () => {
    trackCardButton('CLOSE');
    expectStrayTap(); // products move up into the card's place
    onClose();
  };
  return (
    <>
      <View ref={title} accessible role="heading" aria-level={2}>
        <Text style={cls('f_c1 GREY_9')}>{TEXT.PREFERENCES_CARD_THANK_YOU}</Text>
      </View>
      <Text style={cls('mt1 f_b3 GREY_9')}>
        {TEXT.PREFERENCES_CARD_THANK_YOU_DESCRIPTION_FRONT}
        <TextLink style={LINK_LOOK} onPress={() => NavigationService.navigate('Account')}>
          {TEXT.PREFERENCES_CARD_THANK_YOU_DESCRIPTION_LINK}
        </TextLink>
        {TEXT.PREFERENCES_CARD_THANK_YOU_DESCRIPTION_END}
      </Text>
      <PillButton {...PILL} text={TEXT.CLOSE} onPress={close} style={cls('asfs mt3')} />
    </>
  );
}
