import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';

interface Store {
  id?: number;
  name?: string;
  recently_launched?: boolean;
}

/** What events say of a store that was seen or pressed, and of where the customer came from. */
export function useStoreEvent() {
  const location = usePreviousRouteName();
  return ({ id, name, recently_launched }: Store) => ({
    store_id: id,
    store_name: name,
    is_new: recently_launched,
    location,
  });
}
