import { useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { IconButton } from '../../components/buttons/IconButton';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import fanfare from '../../images/fanfare.png';
import savingsCelebrate from '../../images/savings-celebrate.png';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getCustomerCreatedAt, getName } from '../../user/userSelectors';
import type { SavingsHistory } from './formatSavingsHistory';
import { FIGURE, usePartHeight, useSides } from './summaryStyles';

type Cost = SavingsHistory['formattedCostSavings'];

/** The first part of the summary. */
export function MoneySaved({ cost, onNext }: { cost: Cost; onNext: () => void }) {
  const { width, height } = useWindowDimensions();
  const sides = useSides();
  const picture = isTablet
    ? { width: 0.8 * width, height: 0.35 * height }
    : { width: 1.5 * width, height: 0.44 * height };
  const hill = (isTablet ? height / 12 : 40) / 2;
  // The pig's feet, a twentieth above the picture's edge, stand on the top of the hill.
  const lift = { marginBottom: Math.max(0, hill - picture.height / 20) };
  return (
    <View style={{ minHeight: usePartHeight() }}>
      <View aria-hidden style={cls('aic ovh bg-PURPLE_LIGHT')}>
        <Image source={savingsCelebrate} style={[cls('rm-contain'), picture, lift]} />
        <Hill height={hill} />
      </View>
      <View style={[cls('flx-g-1 jcsb pt3 pb3 bg-PURPLE_DARK'), sides, { marginTop: -1, gap: 24 }]}>
        <Greeting />
        <View accessible>
          <Text style={cls('tc f_t2 WHITE')}>{TEXT.SUMMARY_DOLLARS_SAVED_TITLE}</Text>
          <Text style={[cls('tc mv1 SAVINGS_GREEN'), FIGURE]}>{`$${amountOf(cost)}`}</Text>
          <Text style={cls('tc f_b2 WHITE')}>{TEXT.SUMMARY_TOP_CONTENT}</Text>
        </View>
        <View>
          <Text style={cls('tc f_c2 WHITE')}>{TEXT.SUMMARY_BOTTOM_CONTENT}</Text>
          <IconButton
            iconName={ICONS.CHEVRON_DOWN}
            iconColor="WHITE"
            accessibilityLabel={TEXT.DOWN_CHEVRON_A11Y_LABEL}
            onPress={onNext}
            style={cls('asc pa2')}
          />
        </View>
      </View>
    </View>
  );
}

/** "5.00", but "0", "1,200" and "150K". */
const amountOf = ({ dollars, cents }: Cost) =>
  (/^\d+$/.test(dollars) && dollars !== '0') || Number(cents) > 0 ? `${dollars}.${cents}` : dollars;

/** The dark part rises into the picture. */
const Hill = ({ height }: { height: number }) => (
  <View style={cls('absolute left-0 right-0 bottom-0')}>
    <Svg width="100%" height={height} viewBox="0 0 2 1" preserveAspectRatio="none">
      <Path d="M0 1 Q1 -1 2 1 Z" fill={COLORS.PURPLE_DARK} />
    </Svg>
  </View>
);

function Greeting() {
  const [firstName = ''] = useSelector(getName).split(' ');
  const year = new Date(useSelector(getCustomerCreatedAt) ?? NaN).getFullYear();
  const greeting = format(TEXT.SUMMARY_SALUTATION, firstName);
  const { SUMMARY_MEMBER_SINCE_PART_1: before, SUMMARY_MEMBER_SINCE_PART_2: after } = TEXT;
  const spoken = year ? `${greeting} ${before}${year}${after}` : greeting;
  return (
    <View accessible role="group" aria-label={spoken}>
      <Heading level={1} style={cls('tc f_flt WHITE')}>
        {greeting}
      </Heading>
      {!!year && (
        <Text style={cls('tc mt2 f_b1 WHITE')}>
          {before}
          <Text style={cls('YELLOW')}>{year}</Text>
          {after}
          <Image
            source={fanfare}
            style={{ width: 24, height: 24, transform: [{ translateY: 4 }] }}
          />
        </Text>
      )}
    </View>
  );
}
