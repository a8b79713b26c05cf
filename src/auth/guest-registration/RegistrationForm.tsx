import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAddresses } from '../../addresses/useAddresses';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { IconButton } from '../../components/buttons/IconButton';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import type { Fields } from '../../components/inputs/useFields';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { getUserId } from '../../user/userSelectors';
import { NewAccountFields, type NO_ACCOUNT } from '../registration/NewAccountFields';
import { SheetColumn } from '../sign-in/SheetColumn';

interface RegistrationFormProps {
  form: Fields<keyof typeof NO_ACCOUNT>;
  error: string;
  isLeadGenPromo?: boolean;
  goBack: () => void;
  onSubmit: () => void;
}

export function RegistrationForm({
  form,
  error,
  isLeadGenPromo,
  goBack,
  onSubmit,
}: RegistrationFormProps) {
  const { zip_code: zip } = useAddresses().currentAddress;
  const userId = useSelector(getUserId);
  useEffect(() => {
    AnalyticsService.track('Started Signup', { zip, anonymous_id: userId });
  }, [zip, userId]);
  useMount(() => {
    if (isLeadGenPromo)
      AnalyticsService.track('Started Signup', {
        lead_promo_eligible: true,
        lead_promo_credit: 10,
      });
  });
  const submit = () => {
    if (form.areValid) onSubmit();
  };
  return (
    <SheetColumn>
      <View style={cls('flx-row aic jcc')}>
        <IconButton
          iconName="arrow_left"
          accessibilityLabel="Back"
          style={cls('absolute left-0')}
          onPress={goBack}
        />
        <Heading level={2}>{TEXT.VIEW_REGISTRATION_ACTION_SHEET_REGISTRATION_FORM_TITLE}</Heading>
      </View>
      <Text style={cls('f_b2 GREY_6 tc mv3')}>
        {TEXT.VIEW_REGISTRATION_ACTION_SHEET_REGISTRATION_FORM_INSTRUCTIONS}
      </Text>
      {error !== '' && (
        <Text role="alert" style={cls('f_b2 WHITE tc bg-GREY_6 br2 pa2 mb3')}>
          {error}
        </Text>
      )}
      <NewAccountFields form={form} onSubmit={submit} />
      <PrimaryButton
        text={TEXT.VIEW_REGISTRATION_SUBMIT_BUTTON}
        disabled={!form.areValid}
        onPress={submit}
      />
    </SheetColumn>
  );
}
