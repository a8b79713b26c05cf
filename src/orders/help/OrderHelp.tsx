import { useNavigation } from '@react-navigation/native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ORDER_HELP_EVENTS } from '../../analytics/vocabulary';
import { Accordion } from '../../components/accordion/Accordion';
import { AccordionSegment } from '../../components/accordion/AccordionSegment';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import { HtmlTemplate } from '../../components/web/HtmlTemplate';
import { TEXT } from '../../text/TEXT';
import { ContactSupport } from './ContactSupport';

/** The name that analytics knows a question by, and that of its texts. */
const QUESTIONS = [
  ['hear_shopper', 'HEARING_FROM_SHOPPER'],
  ['change_method', 'CHANGE_PAYMENT'],
  ['pre_authorization_payment', 'MORE_THAN_TOTAL'],
  ['see_more_charges', 'CARD_AUTHORIZATION'],
  ['add_edit_order', 'EDIT_ORDER'],
  ['reschedule_order', 'RESCHEDULE_ORDER'],
  ['tipping', 'TIPPING_ORDER'],
  ['substitution', 'SUBSTITUTIONS_ORDER'],
] as const;

/** Frequent questions about orders, and the ways to support. */
export function OrderHelp() {
  const navigation = useNavigation();
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.ORDER_HELP_SCREEN_TITLE}
        onDismiss={() => navigation.goBack()}
      />
      <PageKeyboardAwareScrollView>
        <Accordion>
          {QUESTIONS.map(([name, texts], index) => (
            <AccordionSegment
              key={name}
              title={TEXT[`ORDER_HELP_SCREEN_${texts}_SEGMENT_TITLE`]}
              titleStyle={cls('f_b2')}
              titleOpenStyle={cls('f_c2')}
              hasDivider={index < QUESTIONS.length - 1}
              onToggled={(wasOpen) => trackQuestion(name, index, wasOpen)}
            >
              <HtmlTemplate
                template={TEXT[`ORDER_HELP_SCREEN_${texts}_SEGMENT_DETAILS`]}
                defaultTextColor="GREY_6"
                defaultFontStyle="f_b2"
                defaultBoldFontStyle="f_c2"
                style={cls('pb3')}
              />
            </AccordionSegment>
          ))}
          <ContactSupport />
        </Accordion>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const trackQuestion = (question_name: string, grid_index: number, wasOpen: boolean) =>
  AnalyticsService.track(ORDER_HELP_EVENTS.QUESTION_CLICKED, {
    location: 'order_help',
    question_name,
    grid_index,
    action_name: wasOpen ? 'collapse' : 'expand',
  });
