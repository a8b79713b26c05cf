import { Image } from '../../components/pictures/Image';
import { cls } from '../../components/theme/classes';

export const ColorSwatch = ({ url, size }: { url: string; size: number }) => (
  <Image
    url={url}
    style={[cls('ba b--GREY_3'), { width: size, height: size, borderRadius: size / 2 }]}
  />
);
