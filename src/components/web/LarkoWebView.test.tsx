import { act, screen } from '@testing-library/react-native';
import { Alert, Linking, Platform } from 'react-native';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { NativeConfig } from '../../config/NativeConfig';
import { NavigationService } from '../../navigation/NavigationService';
import { LarkoWebView } from './LarkoWebView';

const OWN = `${NativeConfig.urls.pagesHost}/terms`;
const FOREIGN = 'https://partner.example.com/join';
const framed = () => screen.UNSAFE_queryAllByType('WebView' as never)[0];
async function open(sourceURL: string) {
  await showScreens({ Home: () => () => null, LarkoWebView: () => LarkoWebView });
  act(() => NavigationService.push('LarkoWebView', { sourceURL }));
  await wait(100);
}

test('only our own pages speak through the alerts of the app', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  await open(OWN);
  for (const url of [FOREIGN, `${NativeConfig.urls.pagesHost}.example.com`, OWN])
    act(() => void framed()!.props.onMessage({ nativeEvent: { url, data: `from ${url}` } }));
  expect(alert.mock.calls.map(([, text]) => text)).toEqual([`from ${OWN}`]);
});

test.each([
  ['ios', OWN, true],
  ['ios', FOREIGN, true],
  ['android', OWN, true],
  ['android', FOREIGN, false], // there it would film without a question
] as const)('on %s the page %s is shown in the app: %j', async (system, address, isShown) => {
  jest.replaceProperty(Platform, 'OS', system);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open(address);
  expect(Boolean(framed())).toBe(isShown);
  expect(openURL.mock.calls.flat()).toEqual(isShown ? [] : [address]);
  jest.restoreAllMocks();
});
