import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { turnTo } from '../../components/pager/paging';
import { TabContext } from '../../components/paging-tabs/TabContext';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** A button for each day of the picker. The one whose page is in view is filled. */
export function DeliveryWindowHeaders({ style }: { style?: StyleProp<ViewStyle> }) {
  const { tabs, activeTab, scrollViewRef, pageWidth } = use(TabContext);
  const isTight = pageWidth / tabs.length < ROOM_FOR_A_DAY;
  return (
    <View role="tablist" style={[cls('flx-row'), ROW, style]}>
      {tabs.map(({ title = '', subtitle }, page) => {
        const isActive = page === activeTab;
        const text = [cls(isActive ? 'tc WHITE' : 'tc GREY_9'), CLOSE];
        return (
          <Touchable
            key={page}
            role="tab"
            selected={isActive}
            aria-label={format(TEXT.TAB_COMPONENT_HEADER_ARIA_LABEL, title)}
            style={[cls('flx-i pv2 br2'), cls(isActive ? 'bg-TEAL' : 'bg-GREY_1')]}
            onPress={() => turnTo(scrollViewRef, page * pageWidth)}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[cls(isTight ? 'f_c3' : 'f_c1'), text]}
            >
              {title}
            </Text>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[cls(isTight ? 'f_b3' : 'f_b2'), text]}
            >
              {subtitle}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const ROOM_FOR_A_DAY = 60;
const ROW = { gap: 4 };
/** Six days must fit a phone. */
const CLOSE = { letterSpacing: 0 };
