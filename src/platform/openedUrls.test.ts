import { Linking } from 'react-native';
import { onOpenedUrl } from './openedUrls';
import { linkService } from './stand-ins/linkService';

test('the link that started the app is followed once, and later ones as they come', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('larko://open?action=goToPDP&store_id=1');
  const listen = jest.spyOn(Linking, 'addEventListener');
  listen.mockReturnValue({ remove: NOOP } as never);
  const followed: unknown[] = [];
  linkService.subscribe(({ params }) => followed.push(params));

  onOpenedUrl((url) => followed.push(url))();
  onOpenedUrl((url) => followed.push(url));
  await jest.advanceTimersByTimeAsync(0);
  const [, receive] = listen.mock.lastCall!;
  receive({ url: 'larko://search?query=open' });
  receive({ url: 'larko://open/?action=plans' });

  expect(followed).toEqual([
    { action: 'goToPDP', store_id: '1', '+clicked_branch_link': true },
    'larko://search?query=open',
    { action: 'plans', '+clicked_branch_link': true },
  ]);
});
