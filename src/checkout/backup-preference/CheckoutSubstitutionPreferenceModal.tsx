import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { useOneShot } from '../../components/hooks/useOneShot';
import { RowDivider } from '../../components/layout/RowDivider';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import { CHECKOUT_TYPE, SUBSTITUTION_OPTIONS } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { TEXT } from '../../text/TEXT';
import type { SubstitutionOption } from '../SubstitutionOption';
import { BackupMessageBox } from './BackupMessageBox';

export function CheckoutSubstitutionPreferenceModal() {
  const { params } = useRoute<RouteProp<Routes, 'CheckoutSubstitutionPreference'>>();
  const close = useRemoveRoute();
  const choose = useOneShot((option: SubstitutionOption) => {
    params?.selectionChanged(CHECKOUT_TYPE.SUBSTITUTION, option);
    close();
  });

  return (
    <Page>
      <DismissablePageHeaderWithSubtitle title={TEXT.VIEW_SUBSTITUTION_TITLE} onDismiss={close} />
      <PageScrollView>
        <BackupMessageBox style={cls('ma3')} />
        <View {...groupNamed(TEXT.VIEW_SUBSTITUTION_TITLE, 'radiogroup')}>
          {SUBSTITUTION_OPTIONS.map((option: SubstitutionOption, index) => (
            <Fragment key={option.value}>
              {index > 0 && <RowDivider />}
              <RadioListItem
                title={option.text}
                subtitle={option.subText}
                selected={option.value === params?.substitutionPreference.value}
                onPress={() => choose(option)}
                style={cls('gutter')}
              />
            </Fragment>
          ))}
        </View>
      </PageScrollView>
    </Page>
  );
}
