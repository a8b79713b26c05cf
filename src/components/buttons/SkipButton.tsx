import { type RefObject, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { moveFocus } from '../../platform/accessibility';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { Touchable } from './Touchable';

/** Takes a browser's Tab key past a long list. It takes no room, and shows beside the title above it while it has the focus. */
export function SkipButton({ text, to }: { text: string; to: RefObject<View | null> }) {
  const [isShown, setIsShown] = useState(false);
  if (Platform.OS !== 'web') return null;
  return (
    <View style={styles.place}>
      <Touchable
        role="link"
        onFocus={() => setIsShown(true)}
        onBlur={() => setIsShown(false)}
        onPress={() => moveFocus(to.current)}
        style={[cls('absolute ph3 pv2 br2 layer_2'), styles.button, !isShown && styles.unseen]}
      >
        <Text style={cls('f_bt2 TEAL')}>{text}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { zIndex: 1 },
  button: { right: 16, bottom: 0 },
  unseen: { clipPath: 'inset(50%)' } as object,
});
