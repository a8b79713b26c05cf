import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { submitOrderFeedback } from '../ordersActions';
import type { FeedbackReason } from './FeedbackReason';
import { FeedbackSheetHeader } from './FeedbackSheetHeader';

const feedbackReasons: FeedbackReason[] = [
  { id: 'missing_item', listItemText: TEXT.MISSING_ITEM, toastText: TEXT.MISSING },
  { id: 'damaged_item', listItemText: TEXT.DAMAGED_ITEM, toastText: TEXT.DAMAGED },
  { id: 'wrong_item', listItemText: TEXT.WRONG_ITEM, toastText: TEXT.WRONG },
];

/** Asks what is wrong with a delivered item. The choice is the report. */
export function ProductFeedbackActionSheet() {
  const { params } = useRoute<RouteProp<Routes, 'ProductFeedbackActionSheet'>>();
  const dispatch = useDispatch();
  const sheet = useRef<ActionSheetHandle>(null);
  const [chosen, setChosen] = useState<FeedbackReason>();

  function report(reason: FeedbackReason) {
    if (chosen) return; // the rows still take keys while the sheet closes
    setChosen(reason);
    void sheet.current?.close();
    if (params) dispatch(submitOrderFeedback({ ...params, reason }));
  }
  return (
    <ActionSheet
      ref={sheet}
      header={
        <FeedbackSheetHeader
          title={TEXT.RECEIPT_FEEDBACK_TITLE}
          subtitle={TEXT.RECEIPT_FEEDBACK_SUBTITLE}
        />
      }
    >
      {/* No "radiogroup": there an arrow key chooses, and would report what it only passes. */}
      <View {...groupNamed(TEXT.RECEIPT_FEEDBACK_TITLE)} style={cls('gutter-h pb3')}>
        {feedbackReasons.map((reason, index) => (
          <Fragment key={reason.id}>
            {index > 0 && <View style={[cls('bg-TEAL_LIGHT'), { height: 0.5 }]} />}
            <RadioListItem
              title={reason.listItemText}
              testID={reason.listItemText}
              name="radio_selected_fill"
              selected={reason === chosen}
              onPress={() => report(reason)}
              style={cls('pv3')}
            />
          </Fragment>
        ))}
      </View>
    </ActionSheet>
  );
}
