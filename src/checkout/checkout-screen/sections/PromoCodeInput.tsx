import { useEffect, useRef } from 'react';
import { AnalyticsService } from '../../../analytics/AnalyticsService';
import { PROMO_CODE_EVENTS } from '../../../analytics/vocabulary';
import { TextButton } from '../../../components/buttons/TextButton';
import {
  type FieldHandle,
  FloatingLabelInput,
} from '../../../components/inputs/FloatingLabelInput';
import { KEEPS_FOCUS } from '../../../components/inputs/textBox';
import { PromoCode } from '../../../components/inputs/validators';
import { cls } from '../../../components/theme/classes';
import { Platform } from '../../../platform/Platform';
import { TEXT } from '../../../text/TEXT';

const MAX_LENGTH = 25;
/** Android's keyboard for visible passwords is the one that suggests no words. */
const KEYBOARD =
  Platform.OS === 'android'
    ? ({ keyboardType: 'visible-password', autoCapitalize: 'none' } as const)
    : ({ keyboardType: 'default', autoCapitalize: 'characters' } as const);

interface PromoCodeInputProps {
  promoInput: string;
  /** Why the server has refused this code. */
  promoErrorText: string | undefined;
  autoFocus: boolean;
  onPromoChanged: (text: string) => void;
  onPromoSubmitted: () => void;
}

/** A code is submitted by its button, by the keyboard's key, and by leaving the field. */
export function PromoCodeInput({
  promoInput,
  promoErrorText,
  autoFocus,
  onPromoChanged,
  onPromoSubmitted,
}: PromoCodeInputProps) {
  const field = useRef<FieldHandle>(null);
  const hasLeft = useRef(false);
  const hasCode = promoInput.trim() !== '';
  // A field that returns with a refused code has not been left yet.
  useEffect(() => {
    if (promoErrorText) field.current?.showFailure();
  }, [promoErrorText]);

  const track = (submit_method: string) =>
    AnalyticsService.track(PROMO_CODE_EVENTS.ORDER_PROMO_SUBMITTED, {
      Platform: Platform.OS,
      order_promo_value: promoInput,
      submit_method,
    });

  function leave() {
    hasLeft.current = true;
    onPromoSubmitted();
    field.current?.blur();
    track('');
  }
  function submit() {
    if (!hasCode) return;
    track('keyboard');
    leave();
  }

  return (
    <FloatingLabelInput
      {...KEYBOARD}
      ref={field}
      label={TEXT.LARKO_CODE}
      placeholder={TEXT.LARKO_CODE}
      value={promoInput}
      maxLength={MAX_LENGTH}
      returnKeyType="done"
      autoCorrect={false}
      autoComplete="off"
      autoFocus={autoFocus}
      validators={[PromoCode(promoInput, promoErrorText)]}
      showClearButtonWithFocus={false}
      showClearButtonWithoutFocus
      actionButton={
        <TextButton
          {...KEEPS_FOCUS}
          text={TEXT.MOBILE_SUBMIT}
          disabled={!hasCode}
          onPress={submit}
          style={cls('ph3 pv2')}
        />
      }
      onChangeText={onPromoChanged}
      onSubmitEditing={submit}
      onFocus={() => (hasLeft.current = false)}
      onBlur={() => hasCode && !hasLeft.current && leave()}
      style={cls('mh3')}
    />
  );
}
