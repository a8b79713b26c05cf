import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { TEXT } from '../text/TEXT';

/** In place of a grid that has no product to show. */
export const NoResults = () => (
  <Text style={cls('f_b1 GREY_6 tc gutter mt4')}>{TEXT.VIEW_SEARCH_NO_RESULTS_WO_QUERY_TEXT}</Text>
);
