import { useAnnouncePageTitleEffect } from '../../components/accessibility/useAnnouncePageTitleEffect';
import { TEXT_BUTTON_VARIANTS } from '../../components/buttonLook';
import { CollapsableSubHeader } from '../../components/PageHeader/CollapsableSubHeader';
import { HeaderLeft, HeaderRight } from '../../components/PageHeader/Header';
import { HeaderBackButton } from '../../components/PageHeader/HeaderBackButton';
import { HeaderTextButton } from '../../components/PageHeader/HeaderButton';
import { PageHeader } from '../../components/PageHeader/PageHeader';
import { TEXT } from '../../text/TEXT';

interface AccountDetailsHeaderProps {
  onBack: () => void;
  canSave: boolean;
  onSave: () => void;
}

export function AccountDetailsHeader({ onBack, canSave, onSave }: AccountDetailsHeaderProps) {
  useAnnouncePageTitleEffect('Account Details');
  return (
    <PageHeader>
      <HeaderLeft>
        <HeaderBackButton onPress={onBack} />
      </HeaderLeft>
      <HeaderRight>
        <HeaderTextButton
          type={TEXT_BUTTON_VARIANTS.PRIMARY}
          disabled={!canSave}
          announceOnDisabledChange
          onPress={onSave}
        >
          {TEXT.SAVE}
        </HeaderTextButton>
      </HeaderRight>
      <CollapsableSubHeader title={TEXT.ACCOUNT_DETAILS_TITLE} />
    </PageHeader>
  );
}
