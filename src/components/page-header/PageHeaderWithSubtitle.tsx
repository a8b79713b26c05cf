import type { ReactNode } from 'react';
import { useAnnouncePageTitleEffect } from '../accessibility/useAnnouncePageTitleEffect';
import { CollapsableSubHeader, type CollapsableSubHeaderProps } from './CollapsableSubHeader';
import { HeaderLeft, HeaderRight } from './Header';
import { HeaderBackButton, HeaderCloseButton } from './HeaderBackButton';
import { PageHeader } from './PageHeader';

/** Without a title there are the buttons alone. */
interface HeaderProps extends Partial<Omit<CollapsableSubHeaderProps, 'ref' | 'children'>> {
  /** What a screen reader hears of a page whose title says too little. */
  spokenTitle?: string;
  /** A button at the other end. */
  action?: ReactNode;
  testID?: string;
}

/** The first screen of a flow has no way back. */
export const DismissablePageHeaderWithSubtitle = ({
  onDismiss,
  ...props
}: HeaderProps & { onDismiss?: () => unknown }) => (
  <SubtitleHeader {...props} leave={onDismiss && <HeaderBackButton onPress={onDismiss} />} />
);
export const CloseablePageHeaderWithSubtitle = ({
  onClose,
  ...props
}: Pick<HeaderProps, 'title' | 'subTitle' | 'action' | 'testID'> & { onClose: () => unknown }) => (
  <SubtitleHeader {...props} leave={<HeaderCloseButton onPress={onClose} />} />
);

const SubtitleHeader = ({
  leave,
  action,
  title,
  spokenTitle = title,
  testID,
  ...titles
}: HeaderProps & { leave: ReactNode }) => (
  <PageHeader testID={testID}>
    <HeaderLeft testID="page-back-button">{leave}</HeaderLeft>
    {action && <HeaderRight>{action}</HeaderRight>}
    {title && <AnnouncedTitle {...titles} title={title} spokenTitle={spokenTitle!} />}
  </PageHeader>
);
function AnnouncedTitle({
  spokenTitle,
  ...props
}: CollapsableSubHeaderProps & { spokenTitle: string }) {
  useAnnouncePageTitleEffect(spokenTitle);
  return <CollapsableSubHeader {...props} />;
}
