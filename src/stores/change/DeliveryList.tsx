import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { CHANGE_STORE_EVENTS } from '../../analytics/vocabulary';
import { EmptyState } from '../../components/feedback/EmptyState';
import { FlatList } from '../../components/lists/FlatList';
import { WithImpressions } from '../../components/lists/WithImpressions';
import type { TabProps } from '../../components/tabs/Tab';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import type { DeliveryStore } from '../AvailableStores';
import { DeliveryListCard } from './DeliveryListCard';
import { useStoreEvent } from './useStoreEvent';

const StoreList = WithImpressions(FlatList);

interface DeliveryListProps extends Pick<TabProps, 'title' | 'isActiveTab'> {
  header: ReactElement;
  stores: DeliveryStore[];
  /** The store that the customer has there already. */
  currentStoreId?: number;
  busyStore?: unknown;
  onSelect: (store: DeliveryStore) => void;
}

/** The stores that deliver, the customer's own first. */
export function DeliveryList({
  isActiveTab = true,
  header,
  stores,
  currentStoreId,
  busyStore,
  onSelect,
}: DeliveryListProps) {
  const track = useTrack();
  const describe = useStoreEvent();
  const selected = stores.find(({ id }) => id === currentStoreId);
  const others = stores.filter((store) => store !== selected);
  return (
    <StoreList
      data={selected ? [selected, ...others] : others}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <EmptyState text={TEXT.VIEW_CHOOSE_STORE_NO_DELIVERY} style={cls('gutter pt4')} />
      }
      preventAnalytics={!isActiveTab}
      onItemImpression={({ item, index }) =>
        // The first place is that of the selected store, also when there is none.
        track(CHANGE_STORE_EVENTS.AVAILABLE_STORE_VIEWED, {
          ...describe(item),
          index: selected ? index : index + 1,
        })
      }
      renderItem={({ item }) => (
        <>
          {item === selected && <Title>{TEXT.SELECTED_STORE}</Title>}
          <DeliveryListCard
            store={item}
            isActive={item === selected}
            isBusy={item === busyStore}
            onPress={onSelect}
          />
          {item === selected && others.length > 0 && <Title>{TEXT.OTHER_STORES}</Title>}
        </>
      )}
    />
  );
}

const Title = ({ children }: { children: string }) => (
  <View style={cls('gutter-h pt3')}>
    <Heading level={2} style={cls('f_c2 GREY_6')}>
      {children}
    </Heading>
  </View>
);
