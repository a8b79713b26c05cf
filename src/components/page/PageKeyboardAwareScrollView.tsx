import { FormLock } from '../inputs/FormLock';
import { useIsOwnSave } from '../inputs/useIsOwnSave';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
} from '../lists/KeyboardAwareScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

interface PageKeyboardAwareScrollViewProps extends KeyboardAwareScrollViewProps {
  /** As of `PageScrollView`. */
  isSaving?: boolean;
}

/** For pages with fields. The first child has index 1, where one is to stick to the top. */
export const PageKeyboardAwareScrollView = ({
  children,
  isSaving = false,
  ...props
}: PageKeyboardAwareScrollViewProps) => (
  <FormLock value={useIsOwnSave(isSaving)}>
    <KeyboardAwareScrollView {...props} {...usePageScroll(props)}>
      <Subheader />
      {children}
      <BottomInset />
    </KeyboardAwareScrollView>
  </FormLock>
);
