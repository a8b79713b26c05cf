/*
 * Draws an arrow in a circle with a caption, all of it one press target that speaks the caption. A
 * press sends the "View all" event and then calls the caller's handler.
 */
import { View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { SHELF_EVENTS } from '../../analytics/vocabulary';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

/** Ends a shelf that has more to show. */
export function ViewAllCircle({ onPress }: { onPress: () => void }) {
  const track = useTrack();
  // The event is the one that the button in ShelfTitle sends, so both ways to the full list count
  // under one name. The caller should not report it again.
  const press = useOneShot(() => {
    track(SHELF_EVENTS.SHELF_VIEW_ALL_CLICKED);
    onPress();
  });
  return (
    <Touchable aria-label={TEXT.SHELF_VIEW_ALL} onPress={press} style={cls('aic mh3 pa2 br2')}>
      <View style={[cls('aic jcc ba br5 b--TEAL'), { width: 56, height: 56 }]}>
        <Icon name={ICONS.ARROW_RIGHT} size={28} color="TEAL" />
      </View>
      <Text style={cls('mt2 f_bt2 TEAL')}>{TEXT.SHELF_VIEW_ALL}</Text>
    </Touchable>
  );
}
