import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** "localhost" on a phone is the phone. In development it means the computer that the app's code came from. */
export const findServer = (address: string, codeAddress: string) =>
  address.replace('//localhost', /^https?:(\/\/[^/:]+)/.exec(codeAddress)?.[1] ?? '//localhost');

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string };
}
export const server = findServer(
  process.env.EXPO_PUBLIC_SERVER ?? 'http://localhost:4000',
  TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants().scriptURL,
);
