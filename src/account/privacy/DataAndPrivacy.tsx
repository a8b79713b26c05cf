import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

/** Says what customers may ask for. */
export function DataAndPrivacy() {
  const navigation = useNavigation();
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.VIEW_DATA_AND_PRIVACY_DETAILS_TITLE}
        onDismiss={() => navigation.goBack()}
      />
      <PageScrollView>
        <View style={cls('gutter-h pt2 aifs')}>
          <Text style={cls('f_b1 GREY_6 mb3')}>{TEXT.VIEW_DATA_AND_PRIVACY_DETAILS}</Text>
          <TextButton
            text={TEXT.VIEW_DATA_AND_PRIVACY_MANAGE_BUTTON}
            onPress={() => navigation.navigate('ManageDataAndPrivacy')}
          />
        </View>
      </PageScrollView>
    </Page>
  );
}
