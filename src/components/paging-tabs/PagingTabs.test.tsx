import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { ScrollView } from 'react-native';
import { Text } from '../text/Text';
import { PagingTab } from './PagingTab';
import { PagingTabs } from './PagingTabs';
import { TabContext, TabContextProvider } from './TabContext';

const PAGE = 412.36;
const Header = () => {
  const { tabs, activeTab } = use(TabContext);
  return (
    <Text>{tabs.map(({ title }, i) => (i === activeTab ? `[${title}]` : title)).join(' ')}</Text>
  );
};

test('pages hear when they come into view and when they leave it; the header follows the nearest', async () => {
  let heard: string[] = [];
  const pages = ['Again', 'Requests', 'Favorites'].map((title) => ({
    title,
    onFocus: () => heard.push(`${title} focus`),
    onBlur: () => heard.push(`${title} blur`),
  }));
  render(
    <TabContextProvider>
      <Header />
      <PagingTabs>
        {pages.map((page) => (
          <PagingTab key={page.title} {...page} />
        ))}
      </PagingTabs>
    </TabContextProvider>,
  );
  const pager = screen.UNSAFE_getByType(ScrollView);
  async function hear(event: 'layout' | 'scroll', nativeEvent: object) {
    heard = [];
    fireEvent(pager, event, { nativeEvent });
    await act(() => jest.advanceTimersByTimeAsync(100));
    return heard;
  }
  const scrollTo = (x: number, width = PAGE) =>
    hear('scroll', { contentOffset: { x, y: 0 }, layoutMeasurement: { width } });

  const start = ['Again focus', 'Requests blur', 'Favorites blur'];
  expect(await hear('layout', { layout: { width: PAGE } })).toEqual(start);
  expect(await scrollTo(PAGE * 0.6)).toEqual([]);
  screen.getByText('Again [Requests] Favorites');
  // Browsers report whole points.
  expect(await scrollTo(412)).toEqual(['Again blur', 'Requests focus']);
  // Turned, turned back, and covered by another screen, it stays on its page.
  expect(await scrollTo(3 * PAGE - 900, 900)).toEqual([]);
  expect(await hear('layout', { layout: { width: 900 } })).toEqual([]);
  expect(await scrollTo(900, 900)).toEqual([]);
  expect(await hear('layout', { layout: { width: PAGE } })).toEqual([]);
  expect(await scrollTo(412)).toEqual([]);
  expect(await hear('layout', { layout: { width: 0 } })).toEqual([]);
  expect(await scrollTo(PAGE * 0.9)).toEqual(['Again focus', 'Requests blur']);
  screen.getByText('Again [Requests] Favorites');
});
