import type { ReactNode } from 'react';
import type { TextButtonVariant } from '../buttons/buttonLook';
import { HeaderLeft, HeaderRight } from './Header';
import { HeaderBackButton, HeaderCloseButton } from './HeaderBackButton';
import { HeaderTextButton } from './HeaderButton';
import { HeaderTitle } from './HeaderTitle';
import { PageHeader } from './PageHeader';

interface PageHeaderWithTitleProps {
  title: string;
  onDismiss: () => unknown;
  /** A text button at the other end, when both are there. */
  pressTitle?: string;
  onPress?: () => void;
  primary?: TextButtonVariant;
  testID?: string;
}

export const DismissablePageHeaderWithTitle = (props: PageHeaderWithTitleProps) => (
  <TitleHeader {...props} leave={<HeaderBackButton onPress={props.onDismiss} />} />
);
export const CloseablePageHeaderWithTitle = (props: PageHeaderWithTitleProps) => (
  <TitleHeader {...props} leave={<HeaderCloseButton onPress={props.onDismiss} />} />
);

const TitleHeader = ({
  leave,
  title,
  pressTitle,
  onPress,
  primary,
  testID,
}: PageHeaderWithTitleProps & { leave: ReactNode }) => (
  <PageHeader>
    <HeaderLeft>{leave}</HeaderLeft>
    <HeaderTitle>{title}</HeaderTitle>
    {onPress && pressTitle && (
      <HeaderRight>
        <HeaderTextButton
          type={primary}
          testID={testID}
          accessibilityLabel={pressTitle.toLowerCase()}
          onPress={onPress}
        >
          {pressTitle}
        </HeaderTextButton>
      </HeaderRight>
    )}
  </PageHeader>
);
