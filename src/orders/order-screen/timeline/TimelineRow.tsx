import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '../../../components/icons/Icon';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';

/** A mark of the timeline in its column, and what stands beside it. */
export const TimelineRow = ({ mark, children }: { mark?: ReactNode; children?: ReactNode }) => (
  <View style={cls('flx-row')}>
    <View style={[cls('aic jcc mr3'), { width: 48 }]}>{mark}</View>
    <View style={cls('flx-i flx-row aic')}>{children}</View>
  </View>
);

/** A piece of the line that joins the stages, as long as what stands beside it. */
export const PathRow = ({ children }: { children?: ReactNode }) => (
  <TimelineRow mark={<View style={[cls('flx-g-1 mv1 br1 bg-GREY_3'), PATH]} />}>
    {children}
  </TimelineRow>
);
const PATH = { width: 2, minHeight: 16 };

/** A stage that is still to come. */
export const StageRow = ({ icon, text }: { icon: IconName; text: string }) => (
  <TimelineRow mark={<Icon name={icon} size={24} color="GREY_4" />}>
    <Text style={cls('flx-i f_b1 GREY_6')}>{text}</Text>
  </TimelineRow>
);
