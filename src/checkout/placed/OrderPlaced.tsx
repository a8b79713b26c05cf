import { type RouteProp, useRoute } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useOneShot } from '../../components/hooks/useOneShot';
import { CloseablePageHeaderWithTitle } from '../../components/page-header/PageHeaderWithTitle';
import { Page } from '../../components/page/Page';
import { PageFooter } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Svg } from '../../components/pictures/Svg';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { PhoneRow } from './PhoneRow';
import { SHOPPING_LIST_SVG } from './SHOPPING_LIST_SVG';
import { useOfferPassesWhenGone } from './useOfferPassesWhenGone';

const PICTURE_SIDE = 282;
/** Header, texts and footer: in a low window the picture takes what they leave. */
const ROOM_FOR_THE_REST = 310;

export function OrderPlaced() {
  const orderId = useRoute<RouteProp<Routes, 'OrderPlaced'>>().params?.orderId;
  const seeOrder = useOneShot(() => NavigationService.replace('Order', { orderId }));
  const side = Math.min(PICTURE_SIDE, useWindowDimensions().height - ROOM_FOR_THE_REST);
  useOfferPassesWhenGone();

  return (
    <Page>
      <CloseablePageHeaderWithTitle title={TEXT.RECEIPT_TITLE_OPEN} onDismiss={seeOrder} />
      <PageScrollView contentContainerStyle={[cls('aic jcc gutter-h'), { flexGrow: 1 }]}>
        {side > 0 && <Svg name={SHOPPING_LIST_SVG} size={{ width: side, height: side }} />}
        <View style={cls('mt3')}>
          <Text
            role="heading"
            aria-level={2}
            allowFontScaling={false}
            style={cls('tc f_t2 GREY_9')}
          >
            {TEXT.ORDER_THANKS}
          </Text>
          <Text allowFontScaling={false} style={cls('tc mt2 f_b1 GREY_8')}>
            {TEXT.EMAIL_CONFIRMATION}
          </Text>
        </View>
      </PageScrollView>
      <PageFooter>
        <PhoneRow />
        <PrimaryButton text={TEXT.SEE_ORDER_DETAILS} onPress={seeOrder} />
      </PageFooter>
    </Page>
  );
}
