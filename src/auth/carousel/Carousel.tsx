import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { CAROUSEL_VALUES } from '../../analytics/vocabulary';
import { WhiteLabelImage } from '../../components/pictures/WhiteLabelImage';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ExperimentationService } from '../../experiments/ExperimentationService';
import { NavigationService } from '../../navigation/NavigationService';
import { format } from '../../text/format';
import { trackEntryScreen } from '../trackEntryScreen';
import { CarouselFooter } from './CarouselFooter';
import { getCarouselPages } from './carouselPages';
import { Sliding } from './Sliding';
import { useCarouselAnimations } from './useCarouselAnimations';
import { useCarouselLayout } from './useCarouselLayout';

/** Introduces the service page by page to whoever the experiment has chosen. */
export function Carousel() {
  const pages = getCarouselPages();
  const { bottom } = useSafeAreaInsets();
  const { position, progress, showNextPage } = useCarouselAnimations();
  useSetStatusBarColor();
  useEffect(() => {
    void trackEntryScreen(format(CAROUSEL_VALUES.CAROUSEL_SCREEN, position + 1));
  }, [position]);

  const goOn = () => {
    if (position === pages.length - 1) {
      openSheet('get_started');
      return;
    }
    showNextPage();
    void trackLink('next');
  };
  const layout = useCarouselLayout();
  return (
    <View style={[cls(isLarkoApp ? 'flx-i bg-SECONDARY' : 'flx-i bg-WHITE'), layout.page]}>
      <View style={[cls('ovh'), layout.picture]}>
        {pages.map(({ image }, i) => (
          <Sliding
            key={image}
            progress={progress}
            position={i}
            distance={layout.picture.width}
            style={cls('absolute-fill jcc')}
          >
            <WhiteLabelImage whiteLabelKey={image} />
          </Sliding>
        ))}
      </View>
      <View style={[layout.texts, bottom > 0 && { paddingBottom: bottom }]}>
        <WhiteLabelImage whiteLabelKey="WALKTHROUGH_LOGO" />
        <View style={cls('flx-i mt3')}>
          {pages.map(({ title, subtitle }, i) => (
            <Sliding
              key={title}
              progress={progress}
              position={i}
              distance={80}
              style={cls('absolute-fill')}
            >
              <View aria-hidden={i !== position}>
                <Heading level={1} style={cls(isLarkoApp ? 'WHITE' : 'GREY_9')}>
                  {title}
                </Heading>
                <Text style={cls(isLarkoApp ? 'f_b0 WHITE mt2' : 'f_b0 GREY_6 mt2')}>
                  {subtitle}
                </Text>
              </View>
            </Sliding>
          ))}
        </View>
        <CarouselFooter
          position={position}
          pageCount={pages.length}
          onSkip={() => openSheet('skip')}
          onNext={goOn}
        />
      </View>
    </View>
  );
}

type LinkName = 'skip' | 'next' | 'get_started';
function openSheet(link: LinkName) {
  NavigationService.navigate('LoginOrSignUp');
  void trackLink(link);
}
async function trackLink(link_name: LinkName) {
  const larkoAnonymousId = await ExperimentationService.getAnonymousId();
  AnalyticsService.track('Link Clicked', { location: 'home', link_name, larkoAnonymousId });
}
