import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cls } from '../theme/classes';
import { Touchable, type TouchableProps } from './Touchable';

interface TouchableBackgroundOverlayProps extends TouchableProps {
  children?: ReactNode;
}

/** Darkens its background while pressed, behind its content. */
export const TouchableBackgroundOverlay = ({
  children,
  ...props
}: TouchableBackgroundOverlayProps) => (
  <Touchable {...props}>
    {({ pressed }) => (
      <>
        <BackgroundOverlay isPressed={pressed} style={cornersOf(props.style)} />
        {children}
      </>
    )}
  </Touchable>
);

/** The darkening itself, for buttons that know when they are pressed. */
export const BackgroundOverlay = ({
  isPressed,
  style,
}: {
  isPressed: boolean;
  style?: StyleProp<ViewStyle>;
}) => (
  <View
    pointerEvents="none"
    style={[cls('bg-GREY_8 absolute-fill'), cls(isPressed ? 'o-20' : 'o-0'), style]}
  />
);

const cornersOf = (style: StyleProp<ViewStyle>): ViewStyle =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([field]) => field.endsWith('Radius')),
  );
