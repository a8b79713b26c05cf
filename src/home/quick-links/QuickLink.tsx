import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { QUICK_LINK_EVENTS } from '../../analytics/vocabulary';
import { WithAnalyticsEvent } from '../../analytics/WithAnalyticsEvent';
import { Touchable } from '../../components/buttons/Touchable';
import { Image } from '../../components/pictures/Image';
import { WhiteLabelImage } from '../../components/pictures/WhiteLabelImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { QUICK_LINK } from './QUICK_LINK';
import type { QuickLinkRecord } from './QuickLinkRecord';

const TrackedLink = WithAnalyticsEvent(Touchable, QUICK_LINK_EVENTS.CLICKED);
const LONGEST_SINGLE_LINE = 13;

interface QuickLinkProps extends Pick<QuickLinkRecord, 'image' | 'whiteLabelImageKey'> {
  title: string;
  onPress: () => void;
  url?: string;
}

export const QuickLink = ({ title, onPress, url, image, whiteLabelImageKey }: QuickLinkProps) => (
  <Analytics quick_link_name={title}>
    <TrackedLink aria-label={title} onPress={() => onPress()} style={QUICK_LINK.link}>
      <View aria-hidden style={QUICK_LINK.box}>
        {whiteLabelImageKey ? (
          <WhiteLabelImage whiteLabelKey={whiteLabelImageKey} style={QUICK_LINK.picture} />
        ) : (
          <Image
            url={url ?? ''}
            source={url ? undefined : image}
            style={[cls('br2'), QUICK_LINK.picture]}
          />
        )}
      </View>
      <Text
        numberOfLines={title.length > LONGEST_SINGLE_LINE ? 2 : 1}
        style={[cls('f_b3 tc GREY_6'), { maxWidth: 95 }]}
      >
        {title}
      </Text>
    </TrackedLink>
  </Analytics>
);
