/** The servers lie where the page came from, unless a bundler serves the page. The local back end has no page. */
export const server =
  process.env.EXPO_PUBLIC_SERVER ?? globalThis.location?.origin ?? 'http://localhost:4000';
