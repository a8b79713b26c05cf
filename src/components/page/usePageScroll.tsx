import {
  type ComponentType,
  isValidElement,
  type ReactElement,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
} from 'react';
import { type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mendTop } from '../../platform/mendTop';
import { ContentEndsContext, PageContext } from './PageContext';
import { useColumnWidth } from './useColumnWidth';

interface ScrollableProps<Scrollable> {
  ref?: Ref<Scrollable>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}
/** The properties that make a scrollable its page's own. The caller's ref gets the same instance as ours. */
export function usePageScroll<Scrollable>({
  ref,
  contentContainerStyle,
}: ScrollableProps<Scrollable>) {
  const { scrollAnimatedValue, columnStyle } = use(PageContext);
  const maxWidth = useColumnWidth(columnStyle?.maxWidth);
  const scroller = useAnimatedRef();
  useScrollOffset(scroller, scrollAnimatedValue);
  // What takes its place on the page begins at its top.
  useEffect(() => () => scrollAnimatedValue.set(0), [scrollAnimatedValue]);
  useEffect(() => mendTop(scroller.current as unknown as ScrollView), [scroller]);
  useImperativeHandle(ref, () => scroller.current as Scrollable, [scroller]);
  return {
    ref: scroller as unknown as Ref<Scrollable>,
    contentContainerStyle: [columnStyle, columnStyle && { maxWidth }, contentContainerStyle],
  };
}

/** Always an element, so that the children after it keep their places. */
export const Subheader = () => <View>{use(ContentEndsContext).subheader}</View>;

/** Keeps the end of the content clear of the system's own bar. */
export function BottomInset() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: use(ContentEndsContext).hasFooter ? 0 : bottom }} />;
}

type Part = ComponentType | ReactElement | null | undefined;
interface ListProps<List> extends ScrollableProps<List> {
  ListHeaderComponent?: Part;
  ListFooterComponent?: Part;
}
/** Makes a list scroll with its page. Its own header comes below the page's title. */
export const usePageList = <List,>({
  ListHeaderComponent,
  ListFooterComponent,
  ...props
}: ListProps<List>) => ({
  ...usePageScroll(props),
  ListHeaderComponent: (
    <>
      <Subheader />
      {draw(ListHeaderComponent)}
    </>
  ),
  ListFooterComponent: (
    <>
      {draw(ListFooterComponent)}
      <BottomInset />
    </>
  ),
});
const draw = (Part: Part) => (!Part || isValidElement(Part) ? Part : <Part />);
