import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useIsInset } from '../../components/page/useIsInset';
import { CoverImage } from '../../components/pictures/CoverImage';
import { cls } from '../../components/theme/classes';

const [LOWEST, HIGHEST] = [64, 320];
/** About what header and tab bar leave of a phone held sideways. */
const SHARE_OF_WINDOW = 0.55;

/** A picture across the page, with what is written over it in its middle. */
export function HeroPicture({ url, children }: { url: string; children?: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const fitting = Math.min((width * 14) / 25, height * SHARE_OF_WINDOW, HIGHEST);
  const minHeight = Math.round(Math.max(fitting, LOWEST));
  return (
    <View style={[cls('aic jcc bg-OATMEAL'), { minHeight }, useIsInset() && cls('br3 ovh')]}>
      <CoverImage source={{ uri: url }} style={cls('absolute wp100 hp100')} />
      {children}
    </View>
  );
}
