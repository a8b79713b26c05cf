import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';

export const MembershipCancellationHeader = (props: { title: string; onDismiss: () => void }) => (
  <DismissablePageHeaderWithSubtitle {...props} />
);
