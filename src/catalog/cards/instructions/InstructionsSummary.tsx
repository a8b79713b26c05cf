import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HAS_NAMED_ACTIONS } from '../../../components/accessibility/HAS_NAMED_ACTIONS';
import { onDoubleTap } from '../../../components/accessibility/onDoubleTap';
import { PillButton } from '../../../components/buttons/PillButton';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Icon } from '../../../components/icons/Icon';
import { ICONS } from '../../../components/icons/ICONS';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { TEXT } from '../../../text/TEXT';

export interface SummaryOptions {
  /** In the type of a product's page, not of a list. */
  condensed?: boolean;
  /** Then only that button opens the form. */
  showEditButton?: boolean;
  readOnly?: boolean;
  /** False on a card, which has an action of its own for this. */
  includeAccessibilityActions?: boolean;
  style?: StyleProp<ViewStyle>;
}
interface SummaryProps extends SummaryOptions {
  backup?: string;
  note?: string;
  open: () => void;
}

/** A line for the backup and one for the note. */
export function InstructionsSummary(props: SummaryProps) {
  const { backup, note, condensed, showEditButton, readOnly, includeAccessibilityActions } = props;
  const open = useOneShot(props.open);
  const box = [cls('flx-row aic pa2 br2 bg-GREY_1'), props.style];
  const actions = !readOnly && includeAccessibilityActions !== false && onDoubleTap(open);
  const line = (label: string, text?: string) =>
    !!text && (
      <Text numberOfLines={1} style={cls(condensed ? 'f_b2 GREY_8' : 'f_b3 GREY_8')}>
        <Text style={cls('GREY_6')}>{label}</Text>
        {text}
      </Text>
    );
  const lines = (
    <View style={[cls('flx-i mh1'), { gap: 2 }]}>
      {line(TEXT.BACKUP_PREPENDER, backup)}
      {line(TEXT.NOTE_PREPENDER, note)}
    </View>
  );

  if (!readOnly && !showEditButton)
    return (
      <Touchable {...actions} onPress={open} style={box}>
        {lines}
        <Icon name={ICONS.CHEVRON_RIGHT} color="GREY_6" />
      </Touchable>
    );
  return (
    <View
      {...(HAS_NAMED_ACTIONS && {
        accessible: true,
        accessibilityRole: readOnly ? 'text' : 'button',
      })}
      {...actions}
      style={box}
    >
      {lines}
      {!readOnly && (
        <PillButton
          text={TEXT.EDIT}
          type="tertiary"
          aria-hidden={HAS_NAMED_ACTIONS}
          onPress={open}
        />
      )}
    </View>
  );
}
