import { useWindowDimensions, View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { cls } from '../../components/theme/classes';
import { QUICK_LINK } from './QUICK_LINK';

const LINKS = 10;

export function QuickLinksSkeleton() {
  const fitting = useWindowDimensions().width / QUICK_LINK.link.minWidth;
  return (
    <View style={[QUICK_LINK.strip, QUICK_LINK.row, cls('ovh'), fitting < LINKS && cls('jcfs')]}>
      {Array.from({ length: Math.min(LINKS, Math.ceil(fitting)) }, (_, index) => (
        <QuickLinkSkeleton key={index} />
      ))}
    </View>
  );
}

const QuickLinkSkeleton = () => (
  <View style={QUICK_LINK.link}>
    <View style={[QUICK_LINK.box, cls('b--GREY_1')]}>
      <SkeletonBlock {...QUICK_LINK.picture} />
    </View>
    <SkeletonBlock width={60} height={15} />
  </View>
);
