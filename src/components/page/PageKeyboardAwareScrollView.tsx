import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
} from '../lists/KeyboardAwareScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

/** For pages with fields. The first child has index 1, where one is to stick to the top. */
export const PageKeyboardAwareScrollView = ({
  children,
  ...props
}: KeyboardAwareScrollViewProps) => (
  <KeyboardAwareScrollView {...props} {...usePageScroll(props)}>
    <Subheader />
    {children}
    <BottomInset />
  </KeyboardAwareScrollView>
);
