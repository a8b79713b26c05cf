import type { Ref } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import driveTime from '../../images/drive-time.png';
import gardening from '../../images/gardening.png';
import { TEXT } from '../../text/TEXT';
import type { SavingsHistory } from './formatSavingsHistory';
import { FIGURE, usePartHeight, useSides } from './summaryStyles';

interface TimeSavedProps {
  /** Where a screen reader begins. */
  ref: Ref<View>;
  time: SavingsHistory['formattedTimeSavings'];
}

/** About what the words and the button below them take. */
const TEXT_HEIGHT = 436;

/** The second part of the summary. Its picture gives way, so that a scroll to the end shows the title too. */
export function TimeSaved({ ref, time }: TimeSavedProps) {
  const { height } = useWindowDimensions();
  const title = TEXT.SUMMARY_TIME_TITLE;
  const sides = useSides();
  const room = usePartHeight() - TEXT_HEIGHT;
  const picture = Math.max(80, Math.min(isTablet ? height / 3.5 : height / 2.3 - 35, room));
  return (
    <View style={[cls('pt4 pb3 wp100 asc'), sides, { maxWidth: 532 }]}>
      <View ref={ref} accessible>
        <Heading level={2} aria-label={title.replace('$', 'money')} style={cls('tc f_flt PURPLE')}>
          {title}
        </Heading>
        <Text style={cls('tc mv2 f_b1 GREY_9')}>{TEXT.SUMMARY_TIME_SUBTITLE}</Text>
        <Image source={gardening} style={[cls('wp100 rm-contain'), { height: picture }]} />
      </View>
      <View accessible style={cls('flx-row aic mt3')}>
        <View style={{ width: '55%' }}>
          <Text style={cls('f_t2 GREY_9')}>{TEXT.SUMMARY_TOTAL_TIME_SAVED}</Text>
          <Text style={[cls('mv1 PURPLE'), FIGURE]}>
            {`${time.amount} ${time.summaryDenomination.toLowerCase()}`}
          </Text>
          <Text style={cls('f_b3 GREY_6')}>{TEXT.SUMMARY_ESTIMATE_TIME_SAVED}</Text>
        </View>
        <Image source={driveTime} style={[cls('flx-i ml2 rm-contain'), { height: height / 4 }]} />
      </View>
    </View>
  );
}
