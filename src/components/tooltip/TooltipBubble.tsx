import { type LayoutRectangle, useWindowDimensions, View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { TOAST_EVENTS } from '../../analytics/vocabulary';
import { TOOLTIP_STYLE } from '../../config/constants';
import background from '../../images/tooltip-bg.png';
import { Platform } from '../../platform/Platform';
import { useMount } from '../hooks/useMount';
import { Icon } from '../icons/Icon';
import { Image } from '../pictures/Image';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { getTooltipCoordinate, type Length } from './getTooltipCoordinate';

const { FANCY_TIP, MINIMAL_TIP } = TOOLTIP_STYLE;
const WIDTHS = {
  [FANCY_TIP]: isTablet ? '40%' : '80%',
  [MINIMAL_TIP]: isTablet ? '30%' : '55%',
} as const;
const ARROW = { width: 17, height: 17, transform: [{ rotate: '45deg' }] };

export interface TooltipBubbleProps {
  target: LayoutRectangle;
  title: string;
  /** The minimal bubble leaves it out. */
  body: string;
  variant?: keyof typeof WIDTHS;
  /** Needed where the bubble stands above its target. */
  height?: Length;
}

export function TooltipBubble(props: TooltipBubbleProps) {
  const { target, title, body, variant = FANCY_TIP, height = 0 } = props;
  const track = useTrack();
  useMount(() => track(TOAST_EVENTS.TOAST_NOTIFICATION_VIEWED, { content: title }));
  const width = WIDTHS[variant];
  const { x, y } = getTooltipCoordinate(target, useWindowDimensions(), { width, height });
  const arrow = {
    left: target.x + target.width / 2 - 7.5,
    top: target.y > y ? target.y - 18 : target.y + target.height + 3,
  };
  return (
    <>
      <View style={[cls('absolute bg-PURPLE'), ARROW, arrow]} />
      <View style={[cls('absolute br2 ovh bg-PURPLE'), { left: x, top: y, width }]}>
        {variant === FANCY_TIP ? (
          <FancyContent title={title} body={body} />
        ) : (
          <Text style={[cls('f_c2 WHITE'), { padding: 10 }]}>{title}</Text>
        )}
      </View>
    </>
  );
}

const FancyContent = ({ title, body }: { title: string; body: string }) => (
  <>
    <Image
      source={background}
      resizeMode="stretch"
      style={[cls('absolute wp100 hp100'), { opacity: Platform(1, 0.6) }]}
    />
    <View style={{ paddingVertical: 10, paddingHorizontal: 12 }}>
      <View style={[cls('flx-row aic mb1'), { columnGap: 8 }]}>
        <Text style={cls('flx-i f_c1 WHITE')}>{title}</Text>
        <View style={[cls('aic jcc br3 bg-WHITE'), { width: 22, height: 22 }]}>
          <Icon name="close" size={14} color="GREY_6" />
        </View>
      </View>
      <Text style={cls('f_b2 WHITE')}>{body}</Text>
    </View>
  </>
);
