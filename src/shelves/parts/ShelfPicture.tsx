import { FittedImage } from '../../components/pictures/FittedImage';
import placeholder from '../../images/category-placeholder.png';

/** A picture of the server, whole in the box it lies in. An empty address shows the placeholder, none nothing. */
export const ShelfPicture = ({ url }: { url?: string | null }) =>
  typeof url === 'string' ? <FittedImage source={url ? { uri: url } : placeholder} /> : null;
