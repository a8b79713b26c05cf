import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MODAL_EVENTS } from '../../analytics/vocabulary';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { promptedFeedbackEduSheet } from '../ordersActions';
import { FeedbackSheetHeader } from './FeedbackSheetHeader';
import { SampleReceiptLine } from './SampleReceiptLine';

/** Shows whoever named an item's issue in a rating where to report it. Once in a run of the app. */
export function FeedbackEducationActionsheet() {
  const { params } = useRoute<RouteProp<Routes, 'FeedbackEducationActionSheet'>>();
  const dispatch = useDispatch();
  const sheet = useRef<ActionSheetHandle>(null);
  const about = {
    message_name: 'item_issue_edu',
    source: 'larko',
    location: params?.fromOrderReceipt ? 'MyOrders' : 'home',
  } as const;

  useMount(() => {
    AnalyticsService.track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED, {
      ...about,
      content: 'item_issue_edu',
    });
    dispatch(promptedFeedbackEduSheet());
  });
  function accept() {
    AnalyticsService.track(MODAL_EVENTS.MODAL_BUTTON_CLICKED, { ...about, content: 'got_it' });
    void sheet.current?.close();
  }
  return (
    <ActionSheet
      ref={sheet}
      header={
        <FeedbackSheetHeader title={TEXT.EDUCATION_TITLE} subtitle={TEXT.EDUCATION_SUBTITLE} />
      }
      footer={<PrimaryButton text={TEXT.CTA_ACCEPT_TEXT} onPress={accept} />}
    >
      <SampleReceiptLine />
    </ActionSheet>
  );
}
