import { ENDPOINT, type EndpointKey } from '../../src/net/ENDPOINT';
import type { Request, RequestName } from './request';

/** Several slashes count as one, one at the end as none. */
export const plainPath = (path: string) => path.replace(/\/+/g, '/').replace(/\/$/, '');

/** '/legacy/api/v1/customers/(\d+)': ids are whole numbers; only codes and surveys are texts. */
const patternOf = (address: string) =>
  new RegExp(
    `^${plainPath(address.replace(/^\w+:\/\/[^/]+|\?.*/g, ''))
      .replace(/\./g, '\\.')
      .replace(/(codes|surveys)\/\$\{\d\}/, '$1/([^/]+)')
      .replace(/\$\{\d\}/g, '(\\d+)')}$`,
  );

const SOCIAL_EXCHANGE = `${ENDPOINT.AUTH_OAUTH}/oauth/auth_by_social_token`;
const ROUTES = Object.entries({ ...ENDPOINT, AUTH_OAUTH: SOCIAL_EXCHANGE }).map(
  ([key, address]) => ({ key: key as EndpointKey, pattern: patternOf(address) }),
);

/** Two addresses serve two keys each; what is sent tells them apart. */
const tellApart = (key: EndpointKey, body: Request['body']): EndpointKey => {
  if (key === 'AUTH_LOGIN' && body.grant_type === 'refresh_token') return 'AUTH_REFRESH_JWT';
  if (key === 'IDENTITY_REQUEST_DATA_SUMMARY' && !body.summary) return 'IDENTITY_REQUEST_DATA_COPY';
  return key;
};

/** Which request a path is, and what fills its placeholders. */
export function findRoute(rawPath: string, body: Request['body']) {
  const path = plainPath(rawPath);
  for (const { key, pattern } of ROUTES) {
    const [, ...ids] = pattern.exec(path) ?? [];
    if (pattern.test(path)) return { name: tellApart(key, body), path, ids: ids.map(decode) };
  }
  return { name: path as RequestName, path, ids: [] };
}

/** Whether a fault can mean this. */
export const isRequestName = (name: string) => name === '*' || name[0] === '/' || name in ENDPOINT;

function decode(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
