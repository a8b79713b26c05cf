import { FormLock } from '../inputs/FormLock';
import { useIsOwnSave } from '../inputs/useIsOwnSave';
import { ScrollView, type ScrollViewProps } from '../lists/ScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

interface PageScrollViewProps extends ScrollViewProps {
  /** A form is being saved: what it holds can be read and scrolled, but not changed. */
  isSaving?: boolean;
}

export const PageScrollView = ({ children, isSaving = false, ...props }: PageScrollViewProps) => (
  <FormLock value={useIsOwnSave(isSaving)}>
    <ScrollView {...props} {...usePageScroll(props)}>
      <Subheader />
      {children}
      <BottomInset />
    </ScrollView>
  </FormLock>
);
