import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FloatingLabelInput } from '../../components/inputs/FloatingLabelInput';
import { CloseablePageHeaderWithTitle } from '../../components/page-header/PageHeaderWithTitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { currencyMaskType } from './currencyMaskType';
import { largeTipConfirmation } from './largeTipConfirmation';

/** Asks for a tip that none of the squares offers, and hands it to whoever opened the screen. */
export function OrderTipCustomOption() {
  const navigation = useNavigation();
  const { option, subTotal, onSubmitTip } =
    useRoute<RouteProp<Routes, 'OrderTipCustomOption'>>().params ?? {};
  const [amount, setAmount] = useState(option ? option.toFixed(2) : '0');

  // One guard for the button and the keyboard.
  const isAsking = useRef(false);
  async function confirm() {
    if (isAsking.current) return;
    isAsking.current = true;
    const isMeant = await largeTipConfirmation(subTotal, amount);
    isAsking.current = false;
    if (!isMeant || !navigation.isFocused()) return;
    onSubmitTip?.(amount || '0');
    navigation.goBack();
  }
  const save = () => void confirm();

  return (
    <Page>
      <CloseablePageHeaderWithTitle
        title={TEXT.VIEW_TIPPING_CUSTOM_TIP_VIEW_TITLE}
        onDismiss={() => navigation.goBack()}
      />
      <PageKeyboardAwareScrollView>
        <FloatingLabelInput
          testID="customTipInput"
          placeholder={TEXT.VIEW_TIPPING_CUSTOM_PRICE_INPUT_LABEL}
          value={amount}
          mask={currencyMaskType}
          keyboardType="decimal-pad"
          returnKeyType="done"
          autoCapitalize="none"
          autoComplete="off"
          autoFocus
          style={cls('mh3 mt3')}
          onChangeText={setAmount}
          onSubmitEditing={save}
        />
      </PageKeyboardAwareScrollView>
      <PageFooterCTA text={TEXT.SAVE} onPress={save} testID="customTipSubmitButton" />
    </Page>
  );
}
