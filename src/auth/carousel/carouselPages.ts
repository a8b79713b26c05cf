import { TEXT } from '../../text/TEXT';

const PAGES = [
  { title: TEXT.CAROUSEL_TITLE_1, subtitle: TEXT.CAROUSEL_SUBTITLE_1, image: 'WELCOME_IMAGE_1' },
  { title: TEXT.CAROUSEL_TITLE_2, subtitle: TEXT.CAROUSEL_SUBTITLE_2, image: 'WELCOME_IMAGE_2' },
  { title: TEXT.CAROUSEL_TITLE_3, subtitle: TEXT.CAROUSEL_SUBTITLE_3, image: 'WELCOME_IMAGE_3' },
  { title: TEXT.CAROUSEL_TITLE_4, subtitle: TEXT.CAROUSEL_SUBTITLE_4, image: 'WELCOME_IMAGE_4' },
] as const;

/** Other brands are one store, and do not speak of choosing among many. */
export const getCarouselPages = () =>
  PAGES.filter(({ image }) => isLarkoApp || image !== 'WELCOME_IMAGE_2');
