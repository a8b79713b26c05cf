import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MultilineTextInput } from '../../components/inputs/MultilineTextInput';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { TEXT } from '../../text/TEXT';
import { setCustomFeedback } from '../ordersActions';
import { getCustomFeedback } from '../ordersSelectors';

/** The comment of a rating. It goes to the server with that rating, not from here. */
export function AddCustomFeedback() {
  const orderId = useRoute<RouteProp<Routes, 'AddCustomFeedback'>>().params?.orderId;
  const dispatch = useDispatch();
  const close = useRemoveRoute();
  const [comment, setComment] = useState(useSelector(getCustomFeedback(orderId)) ?? '');

  const save = () => {
    dispatch(setCustomFeedback(orderId, comment.trim()));
    close();
  };
  return (
    <Page testID="addFeedbackPage">
      <DismissablePageHeaderWithSubtitle title={TEXT.ADD_CUSTOM_FEEDBACK_TITLE} onDismiss={close} />
      <PageKeyboardAwareScrollView>
        <MultilineTextInput
          testID="customFeedbackInput"
          label={TEXT.ADD_CUSTOM_FEEDBACK_LABEL}
          placeholder={TEXT.CUSTOM_FEEDBACK_PLACEHOLDER}
          maxLength={400}
          autoFocus
          value={comment}
          onChangeText={setComment}
          inputStyle={{ minHeight: 170 }}
          style={cls('gutter')}
        />
      </PageKeyboardAwareScrollView>
      <PageFooterCTA text={TEXT.SAVE} announceOnDisabledChange onPress={save} />
    </Page>
  );
}
