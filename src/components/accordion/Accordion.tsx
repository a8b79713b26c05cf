import { createContext, type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { animateNextLayout } from '../layout/animateNextLayout';

export const AccordionContext = createContext({
  /** The next change of layout inside the accordion glides. */
  animateTransition: () => {},
});

/** Goes around the segments that lie below each other. */
export function Accordion({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const container = useRef<View>(null);
  return (
    <AccordionContext value={{ animateTransition: () => animateNextLayout(container.current) }}>
      <View ref={container} style={style}>
        {children}
      </View>
    </AccordionContext>
  );
}
