import type { ElementType } from 'react';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { FlatList, type FlatListProps } from './FlatList';
import { ScrollView } from './ScrollView';
import { SectionList, type SectionListProps } from './SectionList';

/** Part of the kit, though no screen uses them now: these three take animated styles and scroll handlers. */
export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

// In a browser an animated style does not reach a list, so a view around the list carries it.
const FILLING = { flexGrow: 1, flexShrink: 1 };

const Items = Animated.createAnimatedComponent(FlatList) as ElementType;
export const AnimatedFlatList = <Item,>({
  style,
  ...props
}: AnimatedProps<FlatListProps<Item>>) => (
  <Animated.View style={[FILLING, style]}>
    <Items {...props} />
  </Animated.View>
);

const Sections = Animated.createAnimatedComponent(SectionList) as ElementType;
export const AnimatedSectionList = <Item, Section>({
  style,
  ...props
}: AnimatedProps<SectionListProps<Item, Section>>) => (
  <Animated.View style={[FILLING, style]}>
    <Sections {...props} />
  </Animated.View>
);
