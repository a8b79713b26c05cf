import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Accordion } from '../../components/accordion/Accordion';
import { AccordionSegment } from '../../components/accordion/AccordionSegment';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import { HtmlTemplate } from '../../components/web/HtmlTemplate';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import { refreshUser } from '../../user/userActions';
import { getEmail } from '../../user/userSelectors';
import { ConfirmedRequest } from './ConfirmedRequest';
import { deleteAccountConfirmation } from './privacyAlerts';
import {
  type Receipt,
  useDeleteAccountMutation,
  useRequestCopyOfDataMutation,
  useRequestSummaryMutation,
} from './privacyRequests';

/** Where customers ask for their data, or for an end of it. */
export function ManageDataAndPrivacy() {
  const navigation = useNavigation();
  useMount(() => void store.dispatch(refreshUser())); // all requests name the address of now
  const email = useSelector(getEmail);
  const [copyEmail, setCopyEmail] = useState('');
  const [deletionEmail, setDeletionEmail] = useState('');
  const summary = useRequestSummaryMutation();
  const copy = useRequestCopyOfDataMutation();
  const deletion = useDeleteAccountMutation();

  const showReceipt =
    (requestSubtitle: string, requestDetails: string) =>
    ({ body }: { body: Receipt }) => {
      if (navigation.isFocused())
        navigation.navigate('RequestConfirmation', {
          requestId: body.id,
          requestSubtitle,
          requestDetails,
        });
    };
  const requestSummary = () =>
    summary.mutate(email, {
      onSuccess: showReceipt(
        TEXT.VIEW_DATA_REQUEST_SUMMARY_CONFIRMATION_SUBTITLE,
        TEXT.VIEW_DATA_REQUEST_SUMMARY_CONFIRMATION_DETAILS,
      ),
    });
  const requestCopy = () =>
    copy.mutate(email, {
      onSuccess: showReceipt(
        TEXT.VIEW_DATA_REQUEST_COPY_CONFIRMATION_SUBTITLE,
        TEXT.VIEW_DATA_REQUEST_COPY_CONFIRMATION_DETAILS,
      ),
    });
  const deleteAccount = async () => {
    if (await deleteAccountConfirmation()) deletion.mutate(email);
  };
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_TITLE}
        onDismiss={() => navigation.goBack()}
      />
      <PageKeyboardAwareScrollView enableResetScrollToCoords={false}>
        <Accordion>
          <AccordionSegment title={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_SUMMARY_SEGMENT_TITLE}>
            <Details html={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_SUMMARY_SEGMENT_DETAILS} />
            <PrimaryButton
              type={BUTTON_VARIANTS.SECONDARY}
              text={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_SUMMARY_SEGMENT_BUTTON}
              isInProgress={summary.isPending}
              style={cls('mb3')}
              onPress={requestSummary}
            />
          </AccordionSegment>
          <AccordionSegment title={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_COPY_SEGMENT_TITLE}>
            <Details html={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_COPY_SEGMENT_DETAILS} />
            <ConfirmedRequest
              typed={copyEmail}
              onType={setCopyEmail}
              buttonText={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_REQUEST_COPY_SEGMENT_BUTTON}
              isInProgress={copy.isPending}
              send={requestCopy}
            />
          </AccordionSegment>
          <AccordionSegment
            title={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_SEGMENT_TITLE}
            hasDivider={false}
          >
            <Details html={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_SEGMENT_DETAILS} />
            <ConfirmedRequest
              typed={deletionEmail}
              onType={setDeletionEmail}
              buttonText={TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_SEGMENT_BUTTON}
              isInProgress={deletion.isPending}
              send={() => void deleteAccount()}
            />
          </AccordionSegment>
        </Accordion>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const Details = ({ html }: { html: string }) => (
  <HtmlTemplate template={html} defaultTextColor="GREY_6" defaultFontStyle="f_b1" />
);
