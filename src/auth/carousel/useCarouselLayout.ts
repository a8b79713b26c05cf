import { useWindowDimensions, type ViewStyle } from 'react-native';

interface CarouselLayout {
  page: ViewStyle;
  picture: ViewStyle & { width: number };
  texts: ViewStyle;
}

/**
 * The picture lies across a phone, and beside the texts while the phone lies. In a wide window it is a card,
 * since a strip would show too little of it.
 */
export function useCarouselLayout(): CarouselLayout {
  const { width, height } = useWindowDimensions();
  const gap = height < 640 ? 16 : 32;
  const texts = { flex: 1, paddingHorizontal: 32, paddingVertical: gap };
  if (height < 480)
    return { page: { flexDirection: 'row' }, picture: { width: width * 0.45, height }, texts };

  const column = { width: Math.min(width, height * 0.81), height: height * 0.45 };
  if (column.width === width) return { page: {}, picture: column, texts };
  return {
    page: { alignItems: 'center' },
    picture: { ...column, marginTop: 32, borderRadius: 16 },
    texts: { ...texts, width: column.width, paddingHorizontal: 0 },
  };
}
