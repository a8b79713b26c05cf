import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Unfolding } from '../../components/layout/Unfolding';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { useBanners } from './useBanners';

/** The first announcement of the store. With or without one, it keeps the header clear of the status bar. */
export function HomeHeaderCallout() {
  const { top } = useSafeAreaInsets();
  const text = useBanners().data?.banners[0]?.text;
  return (
    <View style={{ minHeight: top }}>
      <Unfolding>{!!text && <Callout text={text} spaceAbove={top / 1.5} />}</Unfolding>
    </View>
  );
}

function Callout({ text, spaceAbove }: { text: string; spaceAbove: number }) {
  useSetStatusBarColor('light-content', 1000);
  return (
    <View style={[cls('bg-BLUE'), { paddingTop: spaceAbove }]}>
      <Text
        role="alert"
        style={cls(spaceAbove ? 'gutter f_b2 tc WHITE' : 'gutter-h pv2 f_b2 tc WHITE')}
      >
        {text}
      </Text>
    </View>
  );
}
