import { FormLock } from '../inputs/FormLock';
import { ScrollView, type ScrollViewProps } from '../lists/ScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

interface PageScrollViewProps extends ScrollViewProps {
  /** A form is being saved: what it holds can be read and scrolled, but not changed. */
  isLocked?: boolean;
}

export const PageScrollView = ({ children, isLocked = false, ...props }: PageScrollViewProps) => (
  <FormLock value={isLocked}>
    <ScrollView {...props} {...usePageScroll(props)}>
      <Subheader />
      {children}
      <BottomInset />
    </ScrollView>
  </FormLock>
);
