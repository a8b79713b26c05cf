import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cls } from '../../components/theme/classes';

/** Stays under a placeholder, and so keeps its scroll position. Nobody can reach it there. */
export const Coverable = ({ isCovered, children }: { isCovered: boolean; children: ReactNode }) => (
  <View aria-busy={isCovered} aria-hidden={isCovered} style={cls('flx-i')}>
    {children}
  </View>
);
