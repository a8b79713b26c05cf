import type { Query } from '@tanstack/react-query';
import { QUERIES } from '../net/QUERIES';

/** The check for a newer version belongs to nobody: forgetting it would bring the old app back. */
export const ofCustomer = { predicate: ({ queryKey }: Query) => queryKey[0] !== QUERIES.POMBEL };
