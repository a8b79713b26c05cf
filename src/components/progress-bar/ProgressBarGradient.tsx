import { LinearGradient } from 'expo-linear-gradient';
import { type ColorValue, StyleSheet } from 'react-native';
import { createEasedColorStops } from './createEasedColorStops';

type List = readonly [ColorValue, ColorValue, ...ColorValue[]];

export function ProgressBarGradient({
  startColor,
  endColor,
}: {
  startColor: string;
  endColor: string;
}) {
  const { colors, locations } = createEasedColorStops({
    colorStops: { 0: { color: startColor }, 1: { color: endColor } },
  });
  return (
    <LinearGradient
      colors={colors as unknown as List}
      locations={locations as unknown as [number, number]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  );
}
