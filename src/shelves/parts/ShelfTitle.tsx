/*
 * Draws the heading of a shelf, with an optional icon after it and an optional "View all" button
 * at the far end. The heading and icon share the flexible part of the row, so a long title gives
 * way before the button does. A press on the button is reported first and then handed to the
 * caller.
 */
import { View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { SHELF_EVENTS } from '../../analytics/vocabulary';
import { TextButton } from '../../components/buttons/TextButton';
import type { IconName } from '../../components/icons/Icon';
import { IconWithIndicator } from '../../components/icons/IconWithIndicator';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

export interface ShelfTitleProps {
  title: string;
  /** How the title is spoken. */
  accessibilityLabel?: string;
  /**
   * Changes the text style only; the heading stays at level 2 for screen readers.
   */
  useLargeTitle?: boolean;
  /** After the title. */
  icon?: IconName;
  /** A dot on that icon. */
  showIndicator?: boolean;
  /**
   * Its presence is what brings up the button, so a shelf with nowhere to lead leaves it
   * undefined.
   */
  viewAllPressed?: () => void;
}

export function ShelfTitle(props: ShelfTitleProps) {
  const { title, icon, viewAllPressed } = props;
  const track = useTrack();
  return (
    <View style={cls('flx-row aic gutter-h')}>
      <View style={cls('flx-i flx-row aic')}>
        <Heading
          level={2}
          aria-label={props.accessibilityLabel ?? title}
          style={[cls(props.useLargeTitle ? 'f_t1' : 'f_t2'), { flexShrink: 1 }]}
        >
          {title}
        </Heading>
        {icon && (
          <View style={cls('ml1')}>
            <IconWithIndicator
              name={icon}
              size={22}
              showIndicator={props.showIndicator}
              indicatorStyle={cls('bg-ORANGE_6')}
            />
          </View>
        )}
      </View>
      {viewAllPressed && (
        <TextButton
          text={TEXT.SHELF_VIEW_ALL}
          style={cls('ml3')}
          onPress={() => {
            // Sent before the callback, so the event precedes whatever the callback opens or
            // reports.
            track(SHELF_EVENTS.SHELF_VIEW_ALL_CLICKED);
            viewAllPressed();
          }}
        />
      )}
    </View>
  );
}
