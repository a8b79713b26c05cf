/*
 * Shows a closable shelf of category links that fades in on its first draw and out on closing. One
 * shared opacity value drives both fades, while the parent decides through takeFirstDraw whether
 * this is the first draw and removes the shelf through hideShelf. Views and clicks are tracked
 * with the same analytics builder, from the props, the link and its position.
 */
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTrack } from '../../analytics/useTrack';
import { GENERIC_EVENTS } from '../../analytics/vocabulary';
import { IconButton } from '../../components/buttons/IconButton';
import { useMount } from '../../components/hooks/useMount';
import { ICONS } from '../../components/icons/ICONS';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { openSearchToCategory } from '../openSearch';
import { buildProgressiveRevealAnalytics } from './buildProgressiveRevealAnalytics';
import { RevealLink } from './RevealLink';
import type { CategoryRecommendations, RecommendedCategory } from './useCategoryRecommendations';
import type { ProgressiveReveal } from './WithProgressiveReveal';

interface ProgressiveRevealShelfProps
  extends CategoryRecommendations, Pick<ProgressiveReveal, 'hideShelf' | 'takeFirstDraw'> {
  shelfIndex: number;
  scrollTo: (rowIndex: number) => void;
}
/**
 * Fits the tiles, which take a third of the width each.
 */
const MOST_LINKS = 3;
/**
 * Any other visual style draws the links as a list.
 */
const TILE_STYLE = '2.1';
const FADE = { duration: 300, easing: Easing.linear };

/** "Often bought with": ways to a few categories, under the row of a product that was just added. */
export function ProgressiveRevealShelf(props: ProgressiveRevealShelfProps) {
  const { results, visual_style, shelfIndex, scrollTo, hideShelf, takeFirstDraw } = props;
  const links = results.slice(0, MOST_LINKS);
  const track = useTrack();
  // Starts invisible, so each way through the mount step below has to raise it.
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useMount(() => {
    // Asked once per mount. A shelf that is mounted again, say after its row was scrolled away and
    // back, appears at once, without scrolling the list or tracking its links a second time.
    if (!takeFirstDraw()) return opacity.set(1);
    scrollTo(shelfIndex);
    opacity.set(withTiming(1, FADE));
    // Only the links that are drawn count as viewed: of five results, the first three, at
    // positions 0 to 2.
    links.forEach((link, position) =>
      track(GENERIC_EVENTS.LINK_VIEWED, buildProgressiveRevealAnalytics(props, position, link)),
    );
  });
  // The shelf stays mounted until the fade of 300 ms is over. The callback of an animation runs on
  // the UI thread, so scheduleOnRN is needed to call hideShelf back on the JavaScript side.
  const close = () => opacity.set(withTiming(0, FADE, () => scheduleOnRN(hideShelf)));
  const open = (link: RecommendedCategory, position: number) => {
    track(GENERIC_EVENTS.LINK_CLICKED, buildProgressiveRevealAnalytics(props, position, link));
    // The level is fixed here: 1 would be a top category, so 2 treats the link as lying one below.
    openSearchToCategory({
      category: { id: link.category_id, name: link.category_name, level: 2 },
    });
  };

  return (
    <Animated.View style={[cls('bg-GREY_1 pt3 ovh'), fade]}>
      <View style={cls('flx-row aic gutter-h pt1 pb2')}>
        <Heading level={2} style={cls('flx-i f_t2')}>
          {TEXT.PROGRESSIVE_REVEAL_TITLE}
        </Heading>
        <IconButton
          iconName={ICONS.CLOSE}
          aria-label={TEXT.CLOSE}
          style={cls('br5')}
          onPress={close}
        />
      </View>
      <View style={cls('flx-row flx-wrap pb3 aifs ph2')}>
        {links.map((link, position) => (
          <RevealLink
            key={link.category_id}
            link={link}
            isTile={visual_style === TILE_STYLE}
            onPress={() => open(link, position)}
          />
        ))}
      </View>
    </Animated.View>
  );
}
