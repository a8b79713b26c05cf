import type { ReactNode } from 'react';
import { useAnnouncePageTitleEffect } from '../accessibility/useAnnouncePageTitleEffect';
import { CollapsableSubHeader, type CollapsableSubHeaderProps } from './CollapsableSubHeader';
import { HeaderLeft } from './Header';
import { HeaderBackButton, HeaderCloseButton } from './HeaderBackButton';
import { PageHeader } from './PageHeader';

/** Without a title there is the button alone. */
type TitleProps = Partial<Omit<CollapsableSubHeaderProps, 'ref' | 'children'>>;

/** The first screen of a flow has no way back. */
export const DismissablePageHeaderWithSubtitle = ({
  onDismiss,
  ...titles
}: TitleProps & { onDismiss?: () => unknown }) => (
  <SubtitleHeader {...titles} leave={onDismiss && <HeaderBackButton onPress={onDismiss} />} />
);
export const CloseablePageHeaderWithSubtitle = ({
  onClose,
  ...titles
}: Pick<TitleProps, 'title' | 'subTitle'> & { onClose: () => unknown }) => (
  <SubtitleHeader {...titles} leave={<HeaderCloseButton onPress={onClose} />} />
);

const SubtitleHeader = ({ leave, title, ...titles }: TitleProps & { leave: ReactNode }) => (
  <PageHeader>
    <HeaderLeft>{leave}</HeaderLeft>
    {title && <AnnouncedTitle {...titles} title={title} />}
  </PageHeader>
);
function AnnouncedTitle(props: CollapsableSubHeaderProps) {
  useAnnouncePageTitleEffect(props.title);
  return <CollapsableSubHeader {...props} />;
}
