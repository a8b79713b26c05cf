import {
  Children,
  Fragment,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  useEffect,
  useRef,
} from 'react';
import { Text as NativeText, type View } from 'react-native';
import { useCombinedRefs } from '../accessibility/useCombinedRefs';
import type * as phone from './Text';

export const Text: typeof phone.Text = ({ children, ...props }) => {
  const Chosen = props.adjustsFontSizeToFit ? FittingText : NativeText;
  return <Chosen {...(props as object)}>{apart(children)}</Chosen>;
};

/**
 * Whoever has the browser translate the page gets other elements in place of its texts. React then only finds a text
 * that changes, or goes, where it is all that its element holds. A component in a text sees to its own words: it
 * draws a `Text`, no fragment.
 */
function apart(children: ReactNode): ReactNode {
  if (isWords(children)) return children;
  return Children.map(children, (child) => {
    if (isWords(child)) return <span>{child}</span>;
    return isFragment(child) ? apart(child.props.children) : child;
  });
}
const isWords = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';
const isFragment = (child: ReactNode): child is ReactElement<PropsWithChildren> =>
  (child as ReactElement | undefined)?.type === Fragment;

/** A browser only cuts what is too long for its place. This text gets smaller first. */
function FittingText({ ref, minimumFontScale = 0.5, ...props }: phone.TextProps) {
  const own = useRef<View>(null);
  useEffect(() => {
    const node = own.current as unknown as HTMLElement;
    const designed = node.style.fontSize;
    const fit = () =>
      requestAnimationFrame(() => {
        node.style.fontSize = designed;
        shrinkToFit(node, minimumFontScale);
      });
    const observer = new ResizeObserver(fit);
    observer.observe(node);
    addEventListener('resize', fit);
    return () => {
      observer.disconnect();
      removeEventListener('resize', fit);
      node.style.fontSize = designed;
    };
  }, [minimumFontScale, props.children]);
  return <NativeText {...(props as object)} ref={useCombinedRefs(own, ref) as never} />;
}

function shrinkToFit(node: HTMLElement, leastScale: number) {
  const size = parseFloat(getComputedStyle(node).fontSize);
  const isCut = () =>
    node.scrollWidth > node.clientWidth || node.scrollHeight > node.clientHeight + size / 2;
  let scale = 1;
  while (isCut() && scale > leastScale) {
    scale = Math.max(leastScale, scale - 0.05);
    node.style.fontSize = `${size * scale}px`;
  }
}
