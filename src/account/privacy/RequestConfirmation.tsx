import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** The receipt for a request about the customer's data. */
export function RequestConfirmation() {
  const { params } = useRoute<RouteProp<Partial<Routes>, 'RequestConfirmation'>>();
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle
        title={TEXT.VIEW_DATA_REQUEST_CONFIRMATION_TITLE}
        onClose={NavigationService.popToTop}
      />
      <PageScrollView>
        {params && (
          <View style={cls('gutter-h pt2')}>
            <Text style={cls('f_c1 GREY_9 mb3')}>{params.requestSubtitle}</Text>
            <Text style={cls('f_b1 GREY_6 mb3')}>
              {format(TEXT.VIEW_DATA_REQUEST_CONFIRMATION_REQUEST_ID, params.requestId).trim()}
            </Text>
            <Text style={cls('f_b1 GREY_6')}>{params.requestDetails}</Text>
          </View>
        )}
      </PageScrollView>
    </Page>
  );
}
