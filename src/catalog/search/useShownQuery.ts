import { useState } from 'react';
import type { SearchParams } from '../../navigation/routes';
import { queryBuilder, type SearchQuery } from '../queryBuilder';

const EVERYTHING = queryBuilder().value();

/** The query of a search screen and the text of its field: the route's, until another is run in place. */
export function useShownQuery(params: SearchParams | undefined) {
  const given = params?.query ?? EVERYTHING;
  const [own, setOwn] = useState<SearchQuery>();
  const [text, setText] = useState(given.query);

  // A link may give another query to a screen that is open already.
  const [known, setKnown] = useState(given);
  if (given !== known) {
    setKnown(given);
    setOwn(undefined);
    setText(given.query);
  }

  return {
    query: own ?? given,
    /** A screen that was opened for typing runs nothing before it is asked to. */
    isEnabled: own !== undefined || !params?.startingNewSearch,
    runInPlace: (query: SearchQuery) => {
      setOwn(query);
      setText(query.query);
    },
    text,
    setText,
  };
}
