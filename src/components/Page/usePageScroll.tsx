import {
  type ComponentType,
  isValidElement,
  type ReactElement,
  type Ref,
  use,
  useImperativeHandle,
} from 'react';
import { View } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContext, SubheaderContext } from './PageContext';

/** Lets the page follow the scrollable that takes the returned ref. The caller's own ref gets the same instance. */
export function usePageScroll<Scrollable>(ref?: Ref<Scrollable>) {
  const scroller = useAnimatedRef();
  useScrollOffset(scroller, use(PageContext).scrollAnimatedValue);
  useImperativeHandle(ref, () => scroller.current as Scrollable, [scroller]);
  return scroller as unknown as Ref<Scrollable>;
}

/** Always an element, so that the children after it keep their places. */
export const Subheader = () => <View>{use(SubheaderContext)}</View>;

/** Keeps the end of the content clear of the system's own bar. */
export const BottomInset = () => <View style={{ height: useSafeAreaInsets().bottom }} />;

type Part = ComponentType | ReactElement | null | undefined;
/** A header or footer of a list is given as an element or as a component. */
export const drawPart = (Part: Part) => (!Part || isValidElement(Part) ? Part : <Part />);
