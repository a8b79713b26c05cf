import type { Suggestion } from '../records/catalogue';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import { rangeOf } from '../shop/productRecord';
import { shopOf } from '../shop/shopOf';
import type { Account, World } from '../world';

const MOST_STANDARD = 8;
const MOST_RECENT = 6;

const searchesOf = ({ searches }: Account) => searches ?? { recent: [], popular: [] };

function suggest(world: World, request: CustomerRequest, fragment = '', standardOnly = false) {
  const names = rangeOf(world, shopOf(world, request)).map(({ name }) => name.toLowerCase());
  const matching = (type: Suggestion['type'], terms: string[]) =>
    [...new Set(terms)]
      .filter((term) => term.toLowerCase().includes(fragment.trim().toLowerCase()))
      .map((term): Suggestion => ({ type, term }));
  const { recent, popular } = searchesOf(request.customer);
  const personal = [
    ...matching('personalized_recent', recent),
    ...matching('personalized_popular', popular),
  ];
  const standard = matching('standard', [...world.search_terms.standard, ...names]);
  return { suggestions: [...(standardOnly ? [] : personal), ...standard.slice(0, MOST_STANDARD)] };
}

export const read = (world: World, request: CustomerRequest) =>
  suggest(world, request, request.query.fragment, request.query.standard_only === 'true');

export function forget(world: World, request: CustomerRequest) {
  const { customer, body } = request;
  const { type, suggestions: terms } = body;
  const searches = searchesOf(customer);
  if (type === 'all') delete customer.searches;
  else if ((type === 'recent' || type === 'popular') && Array.isArray(terms))
    searches[type] = searches[type].filter((term) => !terms.includes(term));
  else throw refuse(422, 'Please say which searches to delete.');
  return suggest(world, request);
}

export function remember(_: World, { customer, body: { suggestion } }: CustomerRequest) {
  const term = typeof suggestion === 'string' ? suggestion.trim() : '';
  if (!term) return;
  const { recent, popular } = searchesOf(customer);
  const others = recent.filter((one) => one.toLowerCase() !== term.toLowerCase());
  customer.searches = { recent: [term, ...others].slice(0, MOST_RECENT), popular };
}
