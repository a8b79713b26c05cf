import { useState } from 'react';
import { Touchable } from '../../components/buttons/Touchable';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { FONTS } from '../../components/theme/typography';
import { announce } from '../../platform/accessibility';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';
import { TEXT } from '../../text/TEXT';
import type { FacetItem } from '../FacetItem';

interface SearchFilterRadioButtonProps {
  filter: FacetItem;
  /** How far it is indented. */
  depth?: number;
  queryText: string;
  prevCategory?: string;
  onSelectFilter: () => void;
  onParentPressed: () => void;
}

/** A category. Above the one that is shown stands the way back to where the customer came from. */
export function SearchFilterRadioButton(props: SearchFilterRadioButtonProps) {
  const { filter, depth = 0, queryText, prevCategory, onSelectFilter, onParentPressed } = props;
  const { name, active, parents = [] } = filter;
  // Every press closes the sheet. While it goes, the row shows what was chosen.
  const [wasPressed, setWasPressed] = useState(false);
  const isSelected = active !== wasPressed;
  const choose = () => {
    setWasPressed(true);
    onSelectFilter();
    announce(format(SEARCH_A11Y.ANNOUNCE_FILTER_CHOSEN, name, active ? 'deselected' : 'selected'));
  };
  return (
    <>
      {active && !!prevCategory && <BackRow category={prevCategory} onPress={onParentPressed} />}
      <RadioListItem
        selected={isSelected}
        // Without it nothing would be left of the search.
        disabled={active && !parents.length && !queryText}
        a11yLabel={format(SEARCH_A11Y.FILTER_NAME, name)}
        style={[cls('mh2 ph1 br2'), { paddingLeft: 4 + depth * INDENT }]}
        onPress={choose}
      >
        <Text
          numberOfLines={1}
          style={[cls('flx-i ml2 f_b1 GREY_6'), isSelected && [cls('GREY_9'), FONTS.vozazSemibold]]}
        >
          {name}
        </Text>
      </RadioListItem>
    </>
  );
}
const INDENT = 28;

function BackRow({ category, onPress }: { category: string; onPress: () => void }) {
  const purpose =
    category === TEXT.CATEGORIES
      ? SEARCH_A11Y.VIEW_ALL_CATEGORIES
      : format(SEARCH_A11Y.ACTIVATE_FILTER, category);
  return (
    <Touchable
      aria-label={format(SEARCH_A11Y.GO_BACK_CATEGORY_A11Y_LABEL, purpose)}
      style={[cls('flx-row aic mh2 ph1 br2'), { minHeight: 44 }]}
      onPress={onPress}
    >
      <Icon name={ICONS.CHEVRON_LEFT} size={24} color="GREY_6" style={cls('mh1')} />
      <Text numberOfLines={1} style={cls('flx-i ml2 f_b1 GREY_6')}>
        {category}
      </Text>
    </Touchable>
  );
}
