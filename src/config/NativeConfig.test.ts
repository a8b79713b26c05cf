import type * as Settings from './NativeConfig';

const { checkSettings } = require('../../scripts/checkSettings');
const given = { ...process.env };
afterEach(() => void (process.env = given));

/** What a build with these settings is for, or what it is refused with. */
function build(platform: string, environment?: string, server?: string) {
  process.env = {
    ...given,
    ...(environment !== undefined && { EXPO_PUBLIC_ENVIRONMENT: environment }),
    ...(server !== undefined && { EXPO_PUBLIC_SERVER: server }),
  };
  checkSettings(process.env, platform);
  let type = '';
  jest.isolateModules(() => {
    const { NativeConfig } = require('./NativeConfig') as typeof Settings;
    type = NativeConfig.environmentType.toLowerCase();
  });
  return type;
}

test.each([
  ['web', undefined, undefined, 'staging'],
  ['ios', undefined, 'http://192.168.1.7:4000', 'staging'],
  ['web', 'production', undefined, 'production'],
  ['android', 'Production', 'https://api.example.com', 'production'],
])('%s, %s, %s: a build for %s', (platform, environment, server, type) =>
  expect(build(platform, environment, server)).toBe(type),
);

test.each([
  ['web', 'prod', undefined, 'ENVIRONMENT is "prod"'],
  ['web', '', undefined, 'ENVIRONMENT is ""'],
  ['web', 'production', 'api.example.com', 'SERVER is "api.example.com"'],
  ['web', 'staging', 'https://api.example.com/', 'SERVER is "https://api.example.com/"'],
  ['ios', 'Production', undefined, 'SERVER is missing'],
  ['android', 'production', 'http://api.example.com', 'SERVER is "http://api.example.com"'],
])('%s, %s, %s: no build, since %s', (platform, environment, server, reason) =>
  expect(() => build(platform, environment, server)).toThrow(`EXPO_PUBLIC_${reason}`),
);
