import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { MessageBox } from '../../components/feedback/MessageBox';
import { FloatingLabelInput, type FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { VisibleButton } from '../../components/inputs/VisibleButton';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooter } from '../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { useCode } from './useCode';

interface CodePageProps {
  title: string;
  /** Where the code went. */
  address: string;
  entry: ReturnType<typeof useCode>;
  /** What helps whoever got no code. */
  children: ReactNode;
}

export function CodePage({ title, address, entry, children }: CodePageProps) {
  const navigation = useNavigation();
  const field = useRef<FieldHandle>(null);
  const [isVisible, setIsVisible] = useState(false);
  const isToBeginAnew = entry.isRefused || entry.hasNewCode;
  useEffect(() => {
    if (isToBeginAnew) field.current?.focus();
  }, [isToBeginAnew]);

  return (
    <Page>
      <DismissablePageHeaderWithSubtitle title={title} onDismiss={() => navigation.goBack()} />
      <PageKeyboardAwareScrollView>
        <View style={cls('gutter-h')}>
          <Text style={cls('f_b1 GREY_9 mv3')}>{format(TEXT.VERIFY_CODE_TEXT, address)}</Text>
          <FloatingLabelInput
            ref={field}
            autoFocus
            placeholder={TEXT.VERIFY_CODE_INPUT_PLACEHOLDER}
            value={entry.code}
            onChangeText={entry.type}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            secureTextEntry={!isVisible}
            error={entry.isRefused}
            showClearButtonWithFocus={false}
            lineHeight={null}
            actionButton={
              <VisibleButton isVisible={isVisible} onPress={() => setIsVisible(!isVisible)} />
            }
            onSubmitEditing={entry.verify}
          />
          <View aria-live="polite">
            {entry.isRefused && (
              <Text style={cls('f_b2 RED mt2 ph1')}>{TEXT.VERIFY_CODE_INPUT_ERROR}</Text>
            )}
            {entry.hasNewCode && (
              <MessageBox text={TEXT.VERIFY_CODE_NEW_CODE_ALERT} style={cls('mt3')} />
            )}
          </View>
        </View>
      </PageKeyboardAwareScrollView>
      <PageFooter>
        <View style={cls('flx-row jcc aic mb3')}>{children}</View>
        <PrimaryButton
          text={TEXT.VERIFY_CODE_VERIFY_BUTTON}
          disabled={!entry.canVerify}
          isInProgress={entry.isVerifying}
          onPress={entry.verify}
        />
      </PageFooter>
    </Page>
  );
}
