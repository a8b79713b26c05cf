import type { ReactElement } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { Analytics } from '../analytics/Analytics';
import { SidewaysList } from '../components/lists/SidewaysList';
import { WithImpressions } from '../components/lists/WithImpressions';
import { ShelfTitle, type ShelfTitleProps } from './parts/ShelfTitle';
import { ViewAllCircle } from './parts/ViewAllCircle';

const List = WithImpressions(SidewaysList);

interface ShelfProps<Item>
  extends Partial<ShelfTitleProps>, Omit<Parameters<typeof List<Item>>[0], 'renderItem'> {
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  /** Leaves out the button at the end of the row, not the link beside the title. */
  hideShelfViewAllButton?: boolean;
}

/** The frame of every sideways row of the shop. `style` is the whole shelf's; what it does not know goes to its list. */
export function Shelf<Item>({
  title,
  accessibilityLabel,
  useLargeTitle: isTitleLarge,
  icon,
  showIndicator,
  viewAllPressed,
  hideShelfViewAllButton,
  renderItem,
  style,
  ...list
}: ShelfProps<Item>) {
  return (
    <View style={style}>
      {!!title && (
        <ShelfTitle
          title={title}
          accessibilityLabel={accessibilityLabel}
          useLargeTitle={isTitleLarge}
          icon={icon}
          showIndicator={showIndicator}
          viewAllPressed={viewAllPressed}
        />
      )}
      <List
        showsHorizontalScrollIndicator={false}
        ListFooterComponent={
          viewAllPressed && !hideShelfViewAllButton ? (
            <ViewAllCircle onPress={viewAllPressed} />
          ) : null
        }
        ListFooterComponentStyle={{ justifyContent: 'center' }}
        {...list}
        renderItem={withGridIndex(renderItem)}
      />
    </View>
  );
}

/** Made outside the frame, where the compiler would make it anew with every property, and so draw all cards again. */
const withGridIndex =
  <Item,>(renderItem: ShelfProps<Item>['renderItem']): ListRenderItem<Item> =>
  ({ item, index }) => <Analytics grid_index={index}>{renderItem({ item, index })}</Analytics>;
