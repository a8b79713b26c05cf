import type { ReactElement, ReactNode, Ref } from 'react';
import { type ListRenderItem, useWindowDimensions, View } from 'react-native';
import { useGridWidth, WithProductGrid } from '../../catalog/WithProductGrid';
import { ActionSheetFlatList } from '../../components/action-sheet/ActionSheetFlatList';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { Spinner } from '../../components/feedback/Spinner';
import { FlatList } from '../../components/lists/FlatList';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { cls } from '../../components/theme/classes';
import { trackBackupViewed } from '../backupAnalytics';
import type { Suggestion } from '../SubstitutePreference';

interface PickerFrameProps {
  ref: Ref<ActionSheetHandle>;
  name: string;
  header: ReactNode;
  footer: ReactNode;
  openFull: boolean;
  allowGestures: boolean;
  isLoading: boolean;
  data: Suggestion[];
  renderItem: ListRenderItem<Suggestion>;
  ListEmptyComponent: ReactElement | null;
}

/** Here header and footer leave the grid so little that the sheet opens full. */
const LOW_WINDOW = 600;
const SheetGrid = WithProductGrid(ActionSheetFlatList<Suggestion>);
const SeenList = WithImpressions(FlatList);
const ModalGrid = WithProductGrid(SeenList<Suggestion>);
const GRID = {
  // A product may be suggested for two reasons, and be found by a search as well.
  keyExtractor: ({ suggestionType, key }: Suggestion) => `${suggestionType}-${key}`,
  onItemImpression: trackBackupViewed,
};

/** The grid of backups between its header and its footer: in a sheet on phones, in a card on tablets. */
export const PickerFrame = (props: PickerFrameProps) =>
  isTablet ? <InCard {...props} /> : <InSheet {...props} />;

function InSheet(props: PickerFrameProps) {
  const { height } = useWindowDimensions();
  const smallHeight = height < LOW_WINDOW ? undefined : (height * 5) / 6;
  return <SheetGrid {...props} {...GRID} smallHeight={smallHeight} noHeaderShadow />;
}

function InCard({ ref, name, header, footer, isLoading, ...grid }: PickerFrameProps) {
  const { height } = useWindowDimensions();
  return (
    <Modal
      ref={ref as Ref<ModalHandle>}
      name={name}
      header={header}
      footer={footer && <View style={cls('gutter bt b--GREY_1')}>{footer}</View>}
      cardStyle={{ width: useGridWidth(true) }}
    >
      <ModalGrid
        {...GRID}
        isModal
        data={grid.data}
        renderItem={grid.renderItem}
        ListEmptyComponent={isLoading ? <Spinner /> : grid.ListEmptyComponent}
        keyboardShouldPersistTaps="handled"
        // All the height there is, so that the card stays as it is from search to search.
        style={{ height, flexShrink: 1 }}
        contentContainerStyle={cls('pb3')}
      />
    </Modal>
  );
}
