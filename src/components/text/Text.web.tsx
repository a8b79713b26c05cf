import { useEffect, useRef } from 'react';
import { Text as NativeText, type View } from 'react-native';
import { useCombinedRefs } from '../accessibility/useCombinedRefs';
import type * as phone from './Text';

export const Text: typeof phone.Text = (props) =>
  props.adjustsFontSizeToFit ? <FittingText {...props} /> : <NativeText {...(props as object)} />;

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
