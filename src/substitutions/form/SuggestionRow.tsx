import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import { SelectedIndicator } from '../../components/choices/SelectedIndicator';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';

interface SuggestionRowProps {
  suggestion: ProductRecord;
  index: number;
  selected: boolean;
  onChoose: () => void;
  onLetGo: () => void;
}

export const SuggestionRow = ({
  suggestion,
  index,
  selected,
  onChoose,
  onLetGo,
}: SuggestionRowProps) => (
  <Analytics grid_index={index} source={PRODUCT_SOURCES.FROM_DETAIL}>
    <HorizontalProductCard
      product={suggestion}
      isSelectionMode
      selected={selected}
      productSelected={onChoose}
      productDeselected={onLetGo}
      shouldShowNotes={false}
      ignoreAnalytics
      CardButtonComponent={
        <SelectedIndicator selected={selected} name={ICONS.RADIO_SELECTED_FILL} />
      }
    />
    <View style={cls('mh3 bb b--GREY_1')} />
  </Analytics>
);
