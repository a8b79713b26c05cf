import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { EmptyState } from '../../components/feedback/EmptyState';
import { useMount } from '../../components/hooks/useMount';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import picture from '../../images/survey-error.png';
import { TEXT } from '../../text/TEXT';

/** Takes the place of the survey until the customer has left it. */
export function DietaryPreferencesError(props: { title: string; description: string }) {
  const navigation = useNavigation();
  const close = () => navigation.goBack();
  const message = useRef<View>(null);
  useMount(() => setFocus(message));
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle onClose={close} />
      <PageScrollView contentContainerStyle={cls('flx-g-1 jcc gutter')}>
        <View ref={message} accessible>
          <EmptyState
            image={picture}
            headingLevel={1}
            text={props.title}
            subText={props.description}
          />
        </View>
      </PageScrollView>
      <PageFooterCTA type={BUTTON_VARIANTS.SECONDARY} text={TEXT.CLOSE} onPress={close} />
    </Page>
  );
}
