const refuse = (name, value, wish) => {
  throw new Error(`${name} is ${value === undefined ? 'missing' : `"${value}"`}: ${wish}.`);
};

/** What is wrong in these settings would be built in without a word. */
exports.checkSettings = (
  { EXPO_PUBLIC_ENVIRONMENT: environment = 'staging', EXPO_PUBLIC_SERVER: server },
  platform,
) => {
  if (!/^(staging|production)$/i.test(environment))
    refuse('EXPO_PUBLIC_ENVIRONMENT', environment, 'a build is for "staging" or "production"');
  if (server !== undefined && !/^https?:\/\/\S*[^\s/]$/.test(server))
    refuse('EXPO_PUBLIC_SERVER', server, 'it begins with http(s):// and ends in no slash');
  const isReleased = platform !== 'web' && /^production$/i.test(environment);
  if (isReleased && !server?.startsWith('https:'))
    refuse('EXPO_PUBLIC_SERVER', server, 'phones in production need an https:// address');
};
