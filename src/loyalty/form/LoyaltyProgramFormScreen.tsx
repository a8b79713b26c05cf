import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { PillButton } from '../../components/buttons/PillButton';
import { Spinner } from '../../components/feedback/Spinner';
import { useOneShot } from '../../components/hooks/useOneShot';
import { ActivityIndicatorOverlay } from '../../components/overlays/ActivityIndicatorOverlay';
import { HeaderLeft, HeaderRight } from '../../components/page-header/Header';
import { HeaderCloseButton } from '../../components/page-header/HeaderBackButton';
import { HeaderSaveButton } from '../../components/page-header/HeaderButton';
import { HeaderTitle } from '../../components/page-header/HeaderTitle';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { TEXT } from '../../text/TEXT';
import { useGetLoyaltyProgramByIdQuery } from '../useGetLoyaltyProgramsQuery';
import { LoyaltyProgramFields } from './LoyaltyProgramFields';
import { ProgramDescription } from './ProgramDescription';
import { useEditedFields } from './useEditedFields';
import { useMembershipChanges } from './useMembershipChanges';

/** Joins, edits or removes one program, by the fields that the server names for it. */
export function LoyaltyProgramFormScreen() {
  const goBack = useRemoveRoute();
  const { programId, onLoyaltyProgramUpdated } =
    useRoute<RouteProp<Routes, 'LoyaltyProgramForm'>>().params ?? {};
  const { data: program, isFetching, refetch } = useGetLoyaltyProgramByIdQuery(programId);
  const { fields, canSave, onFieldChanged } = useEditedFields(program);
  const { isBusy, save, remove } = useMembershipChanges(
    programId,
    program,
    onLoyaltyProgramUpdated ?? goBack,
  );
  const isEditable = !!program?.loyalty_type_id;
  const isReady = isEditable && canSave && !isBusy;
  // One guard for the button and the keyboard.
  const submit = useOneShot(() => {
    if (isReady) save(fields);
  });

  return (
    <Page>
      <PageHeader>
        <HeaderLeft>
          <HeaderCloseButton onPress={goBack} />
        </HeaderLeft>
        {!!program?.name && <HeaderTitle>{program.name}</HeaderTitle>}
        <HeaderRight>
          <HeaderSaveButton disabled={!isReady} onPress={submit} />
        </HeaderRight>
      </PageHeader>
      <PageKeyboardAwareScrollView isSaving={isBusy}>
        {isEditable ? (
          <View style={cls('gutter')}>
            <LoyaltyProgramFields
              fields={fields}
              programName={program.name}
              onFieldChanged={onFieldChanged}
              onSubmit={submit}
            />
            <ProgramDescription program={program} />
            {!!program.identifier && (
              <PillButton
                type="secondary"
                text={TEXT.REMOVE}
                disabled={isBusy}
                onPress={remove}
                style={cls('asfs mt2')}
              />
            )}
          </View>
        ) : isFetching ? (
          <Spinner />
        ) : (
          <PageRetryBox onRetry={refetch} />
        )}
      </PageKeyboardAwareScrollView>
      <ActivityIndicatorOverlay visible={isBusy} textContent={TEXT.LOYALTY_REWARDS_UPDATING} />
    </Page>
  );
}
