import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { GENERIC_EVENTS } from '../../analytics/vocabulary';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { getIsAnonymousUser } from '../../user/userSelectors';
import { useSavingsHistoryQuery } from '../useSavingsHistoryQuery';
import type { SavingsHistory } from './formatSavingsHistory';

/** Two tiles, money and time, that open the savings summary. None for a guest, nor when the figures cannot be had. */
export function SavingsChiclets({ style }: { style?: StyleProp<ViewStyle> }) {
  const isGuest = useSelector(getIsAnonymousUser);
  const { data, isFetched } = useSavingsHistoryQuery();
  if (isGuest || (isFetched && !data)) return null;
  const cost = data?.formattedCostSavings;
  const time = data?.formattedTimeSavings;
  return (
    <View
      accessible
      role="group"
      aria-label={data && spoken(data)}
      onAccessibilityTap={() => openSummary(false)}
      style={[cls('flx-row jcc'), { gap: 12 }, style]}
    >
      <Chiclet caption={TEXT.YOUR_TOTAL_SAVINGS} isTime={false}>
        {cost && (
          <>
            <Text style={cls('mt1 f_c1 TEAL_DARK')}>$</Text>
            <Text {...FITTED} style={[cls('f_lt TEAL_DARK'), { flexShrink: 1 }]}>
              {cost.dollars}
            </Text>
            {Number(cost.cents) > 0 && <Text style={cls('mt1 f_c2 TEAL_DARK')}>{cost.cents}</Text>}
          </>
        )}
      </Chiclet>
      <Chiclet caption={TEXT.YOUR_TIME_SAVED} isTime>
        {time && (
          <>
            <Text {...FITTED} style={[cls('f_lt PURPLE'), { flexShrink: 1 }]}>
              {time.amount}
            </Text>
            <Text style={cls('asfe ml1 mb1 f_c3 PURPLE')}>{time.denomination}</Text>
          </>
        )}
      </Chiclet>
    </View>
  );
}
const FITTED = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.5 };

interface ChicletProps {
  caption: string;
  isTime: boolean;
  /** The figure, once it is known. */
  children: ReactNode;
}
function Chiclet({ caption, isTime, children }: ChicletProps) {
  return (
    <Touchable
      onPress={useOneShot(() => openSummary(isTime))}
      style={[
        cls('flx-i ph2 pt2 pb3 br3 layer_2'),
        cls(isTime ? 'bg-PURPLE_LIGHT' : 'bg-TEAL_LIGHT'),
        { maxWidth: 164 },
      ]}
    >
      <View style={[cls('flx-row jcc'), { minHeight: 40 }]}>
        {children ?? <View style={cls('asc w5 h4 br2 bg-WHITE o-50')} />}
      </View>
      <Text style={cls('f_b3 GREY_9 tc')}>{caption}</Text>
    </Touchable>
  );
}

function openSummary(goToTimeSaved: boolean) {
  NavigationService.navigate('SavingsSummary', { goToTimeSaved });
  AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, {
    link_name: 'lifetime_savings',
    location: 'Savings',
    display_placement: 'Savings',
    shelf_name: 'lifetime_savings_info',
    shelf_index: 0,
    navigation_name: 'Savings',
    grid_index: 0,
    tab_name: goToTimeSaved ? 'lifetime_savings_time' : 'lifetime_savings_money',
  });
}

function spoken({ formattedCostSavings: cost, formattedTimeSavings: time }: SavingsHistory) {
  const money = Number(cost.cents) > 0 ? `${cost.dollars}.${cost.cents}` : cost.dollars;
  return `You've saved $${money} and ${time.amount} ${time.summaryDenomination}`;
}
