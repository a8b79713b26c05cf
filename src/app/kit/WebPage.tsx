import { createStackNavigator } from '@react-navigation/stack';
import { Heading } from '../../components/Heading';
import { Page } from '../../components/Page/Page';
import { PageScrollView } from '../../components/Page/PageScrollView';
import { ScreenLayout } from '../../components/ScreenLayout';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { HtmlTemplate } from '../../components/web/HtmlTemplate';
import { HtmlWebView } from '../../components/web/HtmlWebView';
import { LarkoWebView } from '../../components/web/LarkoWebView';
import { toScriptValue } from '../../components/web/toScriptValue';
import { WebLink } from '../../components/web/WebLink';
import { LINKS } from '../../config/links';
import { TEXT } from '../../text/TEXT';

const Stack = createStackNavigator<Record<string, undefined>>();

/** HTML texts, an HTML page inside a screen, and links to web pages. */
export const WebPage = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
  >
    <Stack.Screen name="Texts" component={Texts} />
    <Stack.Screen name="LarkoWebView" component={LarkoWebView} />
  </Stack.Navigator>
);

const NUTRITION = { name: 'Oats </script><b>', energy: '380 kcal' };
const SCRIPT = `<script>
var facts = ${toScriptValue(NUTRITION)};
document.body.append(facts.name + ': ' + facts.energy);
</script>`;

const Texts = () => (
  <Page>
    <PageScrollView contentContainerStyle={cls('pa3')}>
      <Heading level={1} style={cls('mb3')}>
        Texts
      </Heading>
      <Text style={cls('f_b2 mb3')}>
        {'You agree to our '}
        <WebLink address={LINKS.TERMS_OF_SERVICE_LINK} style={cls('TEAL')}>
          Terms of Service
        </WebLink>
        .
      </Text>
      <HtmlTemplate
        template={TEXT.ORDER_HELP_SCREEN_CARD_AUTHORIZATION_SEGMENT_DETAILS}
        defaultFontStyle="f_b2"
        defaultBoldFontStyle="f_c2"
      />
      <HtmlTemplate
        template={TEXT.ORDER_HELP_SCREEN_SUBSTITUTIONS_ORDER_SEGMENT_DETAILS}
        defaultFontStyle="f_b2"
        defaultBoldFontStyle="f_c2"
        defaultTextColor="GREY_6"
      />
      <HtmlTemplate
        template={`${TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_COPY_SEGMENT_DETAILS}<p><a href="javascript:alert(1)">No link</a>, <a href="mailto:help@larko.example">a mailbox</a>`}
        defaultFontStyle="f_b2"
      />
      <HtmlWebView content="<p>Nutrition</p>" additionalScripts={SCRIPT} scrollEnabled={false} />
      <Text style={cls('f_b2')}>The end</Text>
    </PageScrollView>
  </Page>
);
