import { EmptyState } from '../../components/feedback/EmptyState';
import { cls } from '../../components/theme/classes';
import emptyBuyAgain from '../../images/empty-buy-again.png';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** There are none, or none that a search finds. */
export const NoPurchases = ({ searchText }: { searchText?: string }) => (
  <EmptyState
    image={emptyBuyAgain}
    text={
      searchText ? format(TEXT.BUY_AGAIN_NO_SEARCH_RESULTS, searchText) : TEXT.BUY_AGAIN_EMPTY_TITLE
    }
    subText={TEXT.BUY_AGAIN_EMPTY_TEXT}
    style={cls('gutter mv3')}
  />
);
