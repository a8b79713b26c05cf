import { ScrollView, type ScrollViewProps } from '../ScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

export const PageScrollView = ({ ref, children, ...props }: ScrollViewProps) => (
  <ScrollView {...props} ref={usePageScroll(ref)}>
    <Subheader />
    {children}
    <BottomInset />
  </ScrollView>
);
