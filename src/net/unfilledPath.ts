import { ENDPOINT } from './ENDPOINT';

const withoutQuery = (url: string) => url.split('?')[0]!;
const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const endpoints = Object.values(ENDPOINT).map((endpoint) => {
  const path = withoutQuery(endpoint);
  const parts = path.split(/\$\{\d\}/).map(escaped);
  return { path, pattern: new RegExp(`^${parts.join('[^/]*')}$`) };
});

/** Says which request it was, for reports: without the ids, codes and names that it carried. */
export function unfilledPath(url: string) {
  const path = withoutQuery(url);
  return endpoints.find(({ pattern }) => pattern.test(path))?.path ?? path;
}
