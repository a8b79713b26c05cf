import { useRef, useState } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../../components/accessibility/setFocus';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOwnTouches } from '../../../components/dragging/useOwnTouches';
import { useEffectWithPrevious } from '../../../components/hooks/useEffectWithPrevious';
import { COLUMN } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import { TEXT } from '../../../text/TEXT';
import { pagingKeys, SURFACES } from './browserControls';
import { createPagingGesture } from './createPagingGesture';
import { PageDots } from './PageDots';

interface PanResponderProps {
  count: number;
  activeIndex: number;
  /** That of the first render serves the flicks. */
  handleSwipe: (delta: number) => void;
  expanded: boolean;
  onExpand: () => void;
}

/**
 * Takes the touches that are meant for the pictures. It fills the clear first row of the list, so it gets just
 * what begins above the card's edge, wherever that is, and a wheel or a drag upwards scrolls the list.
 */
export function ProductDetailsPanResponder(props: PanResponderProps) {
  const { count, activeIndex, handleSwipe, expanded, onExpand } = props;
  const [paging] = useState(() => createPagingGesture(handleSwipe));
  const button = useRef<View>(null);
  useOwnTouches(button);
  useEffectWithPrevious(
    (wasExpanded) => {
      if (wasExpanded && !expanded) setFocus(button);
    },
    [expanded],
  );
  return (
    <View {...pagingKeys(handleSwipe)} style={[cls('flx-i'), COLUMN]}>
      <View {...paging.panHandlers} style={cls('flx-i')}>
        <Touchable
          ref={button}
          aria-label={TEXT.VIEW_PRODUCT_DETAIL_IMAGES}
          onPress={() => {
            if (!paging.isDragging()) onExpand();
          }}
          style={[cls('flx-i'), SURFACES.paging]}
        />
      </View>
      {count > 1 && (
        <PageDots
          count={count}
          activeIndex={activeIndex}
          onPress={(index) => handleSwipe(index - activeIndex)}
        />
      )}
    </View>
  );
}
