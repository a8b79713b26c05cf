import { CommonActions, type Route, StackActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { TextLink } from '../../components/text/TextLink';
import { cls } from '../../components/theme/classes';
import picture from '../../images/for-you-badge.png';
import { TEXT } from '../../text/TEXT';
import { LINK_LOOK } from './LINK_LOOK';
import { useDietaryTexts } from './useDietaryTexts';

/** The end of the quiz, which still lies below it. */
export function DietaryPreferencesConfirmed() {
  const navigation = useNavigation();
  const { confirmationEnd } = useDietaryTexts();
  // The tabs are the first route of this stack, and stay as the customer left them.
  const openAccount = () =>
    navigation.dispatch(({ routes: [tabs] }) =>
      CommonActions.reset({ index: 1, routes: [tabs as Route<string>, { name: 'Account' }] }),
    );
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle onClose={() => navigation.dispatch(StackActions.pop(2))} />
      <PageScrollView contentContainerStyle={cls('flx-g-1 gutter')}>
        <Heading level={1} style={cls('tc')}>
          {TEXT.PREFERENCES_CONFIRM_TITLE}
        </Heading>
        <Text style={cls('tc mt3 f_b1 GREY_9')}>
          {TEXT.PREFERENCES_CONFIRM_DESCRIPTION_FRONT}
          <TextLink style={LINK_LOOK} onPress={openAccount}>
            {TEXT.PREFERENCES_CONFIRM_DESCRIPTION_LINK}
          </TextLink>
          {confirmationEnd}
        </Text>
        <View style={cls('flx-g-1 aic mv4 min-h6')}>
          <Image source={picture} style={[cls('absolute wp100 hp100 rm-contain'), PICTURE]} />
        </View>
      </PageScrollView>
    </Page>
  );
}

const PICTURE = { maxWidth: 420 };
