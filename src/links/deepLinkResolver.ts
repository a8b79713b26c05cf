import { getCategory } from '../catalog/getCategory';
import { openSearchToBrand, openSearchToCategory } from '../catalog/openSearch';
import { NavigationService } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { call } from '../state/effects';
import { readLink } from './readLink';
import { goToSearchQuery } from './searchLinks';

const RESOLVABLE_LINK_ROOTS = ['search', 'featured-promotions', 'shop'];

/** Own schemes write the first segment where others have their host: larko://search?query=milk */
function parse(uri: string) {
  const [, scheme = '', host = '', path = '', query = '', fragment] =
    /^(?:([^:/?#]+):)?(?:\/\/(?:[^/?#]*@)?([^/?#]*))?([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/.exec(uri) ??
    [];
  const isOwnScheme = scheme !== '' && !/^https?$/i.test(scheme) && fragment === undefined;
  const segments = [...(isOwnScheme ? [host] : []), ...path.split('/')].filter(Boolean);
  return { host, path, segments, query: new URLSearchParams(query) };
}

function decode(segments: string[]) {
  try {
    return segments.map(decodeURIComponent);
  } catch {
    return undefined;
  }
}

/** Goes where an address leads: to a search, a category, a brand or a landing page. */
export function* deepLinkResolver(uri: string) {
  const { host, path, segments, query } = parse(uri);
  const decoded = decode(segments);
  if (!decoded) return;
  const [root = '', kind, name, detail] = decoded;
  if (!RESOLVABLE_LINK_ROOTS.includes(root)) {
    // Without the query, which may hold a secret.
    crashReporter.notify(new Error('Deep link not resolved'), { deepLinkParams: { host, path } });
    return;
  }
  const link = readLink(Object.fromEntries(query));
  if (!link) return;

  if (link.category_id) {
    const { category_id: id, category_name } = link;
    // Only top categories are known by name; the search finds the others by their id.
    const isStillHere = rememberPlace();
    const known = yield* call(() => getCategory(id).catch(NOOP));
    if (!isStillHere()) return;
    openSearchToCategory({ category: known ?? { id, name: category_name, level: 0 } });
  } else if (kind === 'landing-page' && detail)
    NavigationService.push('SeasonalLandingPage', {
      landingPageSlug: detail,
      landingPageType: name,
    });
  else if (kind === 'brand' && name) openSearchToBrand({ brand: name });
  else goToSearchQuery(link, query.getAll('brands'));
}
