import { ScrollView, type ScrollViewProps } from '../lists/ScrollView';
import { BottomInset, Subheader, usePageScroll } from './usePageScroll';

export const PageScrollView = ({ children, ...props }: ScrollViewProps) => (
  <ScrollView {...props} {...usePageScroll(props)}>
    <Subheader />
    {children}
    <BottomInset />
  </ScrollView>
);
