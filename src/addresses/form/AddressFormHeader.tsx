import { useAnnouncePageTitleEffect } from '../../components/accessibility/useAnnouncePageTitleEffect';
import { TEXT_BUTTON_VARIANTS } from '../../components/buttonLook';
import { CollapsableSubHeader } from '../../components/PageHeader/CollapsableSubHeader';
import { HeaderLeft, HeaderRight } from '../../components/PageHeader/Header';
import { HeaderCloseButton } from '../../components/PageHeader/HeaderBackButton';
import { HeaderTextButton } from '../../components/PageHeader/HeaderButton';
import { PageHeader } from '../../components/PageHeader/PageHeader';
import { TEXT } from '../../text/TEXT';

interface AddressFormHeaderProps {
  title: string;
  onClose: () => void;
  canSave: boolean;
  onSave: () => void;
}

/** Has a second "Save", because the keyboard may cover the one at the foot of the page. */
export function AddressFormHeader({ title, onClose, canSave, onSave }: AddressFormHeaderProps) {
  useAnnouncePageTitleEffect(title);
  return (
    <PageHeader>
      <HeaderLeft>
        <HeaderCloseButton onPress={onClose} />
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
      <CollapsableSubHeader title={title} />
    </PageHeader>
  );
}
