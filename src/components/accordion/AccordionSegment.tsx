import { type ReactNode, use, useRef, useState } from 'react';
import { Platform, type StyleProp, type TextStyle, View } from 'react-native';
import { setFocus } from '../accessibility/setFocus';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { ICONS } from '../icons/ICONS';
import { RowDivider } from '../layout/RowDivider';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { AccordionContext } from './Accordion';

interface AccordionSegmentProps {
  title: string;
  children?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the title while the segment is open; else as while it is closed. */
  titleOpenStyle?: StyleProp<TextStyle>;
  hasDivider?: boolean;
  /** Hears what the segment was before the press. */
  onToggled?: (wasOpen: boolean) => void;
  titleTestID?: string;
  childTestID?: string;
}

/** A title that opens and closes what lies under it. Its content exists only while it is open. */
export function AccordionSegment({
  title,
  children,
  titleStyle,
  titleOpenStyle = titleStyle,
  hasDivider = true,
  onToggled = NOOP,
  titleTestID,
  childTestID,
}: AccordionSegmentProps) {
  const { animateTransition } = use(AccordionContext);
  const content = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  function toggle() {
    animateTransition();
    if (Platform.OS !== 'web' && !isOpen) setFocus(content);
    onToggled(isOpen);
    setIsOpen(!isOpen);
  }
  return (
    <View>
      <Touchable
        {...spoken(title, isOpen)}
        testID={titleTestID}
        style={[cls('flx-row aic jcsb gutter-h pv2'), ROW]}
        onPress={toggle}
      >
        <Text style={[cls('flx-i mr2 f_c1 GREY_9'), isOpen ? titleOpenStyle : titleStyle]}>
          {title}
        </Text>
        <Icon name={isOpen ? ICONS.MINUS : ICONS.PLUS} size={24} color="GREY_6" />
      </Touchable>
      <View ref={content} testID={childTestID} style={cls('gutter-h ovh')}>
        {isOpen && children}
      </View>
      {hasDivider && <RowDivider />}
    </View>
  );
}

/** The row may be as wide as the window, which would cut off a focus ring around it. */
const ROW = { minHeight: 48, outlineOffset: -2 };

/** Browsers say by themselves what a press does. */
const spoken = (title: string, isOpen: boolean) =>
  Platform.OS === 'web'
    ? { 'aria-expanded': isOpen }
    : { accessibilityLabel: `${title}, double tap to ${isOpen ? 'close' : 'expand'} section` };
