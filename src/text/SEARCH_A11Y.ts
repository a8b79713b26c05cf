/** What a screen reader says on the search screens. */
export const SEARCH_A11Y = {
  FILTERS_ACTIVE: '${0} filters active.',
  FILTER_NAME: '${0} filter',
  OPEN_SEARCH_FILTERS: 'Open search filters action sheet',
  SHOW_HIDE_SECTION_TITLE: 'Double tap to ${0} ${1} filters.',
  GO_BACK_CATEGORY_A11Y_LABEL: 'Double tap to ${0}',
  ACTIVATE_FILTER: 'activate ${0} filter',
  VIEW_ALL_CATEGORIES: 'view all categories',
  ANNOUNCE_HIDE_SECTION: '${0} filters ${1}',
  ANNOUNCE_FILTER_CHOSEN: '${0} filter ${1}',
  VIEW_MORE_FILTERS: 'View more ${0} filters',
  SUGGESTED_SEARCH: 'Suggested Search: ${0}',
  UPDATE_QUERY: 'Update query: ${0}',
  CLEAR_SEARCH_TERM: 'Clear search term: ${0}',
} as const;
