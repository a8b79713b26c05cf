import { use } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { PROMOTION_EVENTS } from '../../analytics/vocabulary';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { CoverImage } from '../../components/pictures/CoverImage';
import { useAspectRatio } from '../../components/pictures/remotePictures';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import { resolveDeepLink } from '../../links/deepLinkingActions';
import type { EndcapRecord } from '../SearchResult';
import { buildEndcapEvent } from './buildEndcapTracking';

interface SearchEndcapProps {
  endcap: EndcapRecord;
  itemWidth: number;
  itemsPerRow: number;
}
const MARGINS = 32;

/** A banner among the tiles. One that is wider than the row keeps its size and is cut. */
export function SearchEndcap({ endcap, itemWidth, itemsPerRow }: SearchEndcapProps) {
  const dispatch = useDispatch();
  const getDeclared = use(AnalyticsContext);
  const ratio = useAspectRatio(endcap.image);
  const open = useOneShot(() => {
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, buildEndcapEvent(getDeclared(), endcap));
    dispatch(resolveDeepLink(endcap.deepLink));
  });

  const span = itemWidth * endcap.slotSize - MARGINS;
  // The tiles beside it have their places while the picture is on its way.
  return (
    <View style={{ width: itemWidth * Math.min(endcap.slotSize, itemsPerRow) }}>
      {ratio !== undefined && (
        <Touchable aria-label={endcap.title} style={[cls('mh3 br2 bg-WHITE'), TILE]} onPress={open}>
          <View aria-hidden pointerEvents="none" style={cls('br2 ovh')}>
            <CoverImage
              source={{ uri: endcap.image }}
              style={{ width: span, height: span / ratio }}
            />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const TILE = { marginVertical: 12, boxShadow: `0 2px 5px ${applyOpacity(COLORS.BLACK, 20)}` };
