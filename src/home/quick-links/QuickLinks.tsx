import type { ListRenderItemInfo } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { QUICK_LINK_EVENTS } from '../../analytics/vocabulary';
import { SidewaysList } from '../../components/lists/SidewaysList';
import { type ItemImpression, WithImpressions } from '../../components/lists/WithImpressions';
import { WINDOW } from '../../config/WINDOW';
import { QUICK_LINK } from './QUICK_LINK';
import { QuickLink } from './QuickLink';
import type { QuickLinkRecord } from './QuickLinkRecord';

const List = WithImpressions(SidewaysList);

export const QuickLinks = ({ quickLinks }: { quickLinks: QuickLinkRecord[] }) => (
  <List
    data={quickLinks}
    keyExtractor={({ name }) => name}
    renderItem={drawLink}
    onItemImpression={trackViewed}
    initialNumToRender={Math.ceil(WINDOW.WIDTH / QUICK_LINK.link.minWidth)}
    style={QUICK_LINK.strip}
    contentContainerStyle={QUICK_LINK.row}
  />
);

const drawLink = ({ item, index }: ListRenderItemInfo<QuickLinkRecord>) => (
  <Analytics index={index} category_id={item.id?.toString()}>
    <QuickLink
      title={item.name}
      onPress={item.action}
      url={item.image_url}
      image={item.image}
      whiteLabelImageKey={item.whiteLabelImageKey}
    />
  </Analytics>
);

const trackViewed = ({ item, index }: ItemImpression<QuickLinkRecord>) =>
  AnalyticsService.track(QUICK_LINK_EVENTS.VIEWED, {
    index,
    quick_link_name: item.name,
    category_id: item.id,
  });
