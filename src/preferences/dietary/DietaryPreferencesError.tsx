import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { useMount } from '../../components/hooks/useMount';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import picture from '../../images/survey-error.png';
import { TEXT } from '../../text/TEXT';

/** Takes the place of the survey until the customer has left it. */
export function DietaryPreferencesError(props: { title: string; description: string }) {
  const navigation = useNavigation();
  const close = () => navigation.goBack();
  const title = useRef<View>(null);
  useMount(() => setFocus(title));
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle onClose={close} />
      <PageScrollView contentContainerStyle={cls('flx-g-1 jcc gutter')}>
        <Image source={picture} style={[cls('wp100 mb4 rm-contain'), { height: 220 }]} />
        <View ref={title} accessible role="heading" aria-level={1}>
          <Text style={cls('tc f_ft1 GREY_9')}>{props.title}</Text>
        </View>
        <Text style={cls('tc mt2 mb4 f_b1 GREY_6')}>{props.description}</Text>
      </PageScrollView>
      <PageFooterCTA type={BUTTON_VARIANTS.SECONDARY} text={TEXT.CLOSE} onPress={close} />
    </Page>
  );
}
