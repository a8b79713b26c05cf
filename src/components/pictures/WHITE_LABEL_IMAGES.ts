import type { ImageSourcePropType, ImageStyle } from 'react-native';
import cardLogoAlt from '../../images/white-label/card-logo-alt.png';
import cardLogo from '../../images/white-label/card-logo.png';
import deliveryPassIconOutline from '../../images/white-label/delivery-pass-icon-outline.png';
import deliveryPassIcon from '../../images/white-label/delivery_pass_icon.png';
import quickLinkBrowse from '../../images/white-label/quick-link-browse.png';
import quickLinkBuyAgain from '../../images/white-label/quick-link-buy-again.png';
import quickLinkSale from '../../images/white-label/quick-link-sale.png';
import walkthroughLogo from '../../images/white-label/walkthrough-logo.png';
import welcomeImage1 from '../../images/white-label/welcome-image-1.jpg';
import welcomeImage2 from '../../images/white-label/welcome-image-2.png';
import welcomeImage3 from '../../images/white-label/welcome-image-3.jpg';
import welcomeImage4 from '../../images/white-label/welcome-image-4.jpg';
import welcomeImage from '../../images/white-label/welcome-image.jpg';

export interface WhiteLabelPicture {
  source: ImageSourcePropType;
  style?: ImageStyle;
  isCover?: boolean;
}
/** Fills the width of its box and is a little higher: the box cuts it. */
const covering = { isCover: true, style: { width: '100%', height: '110%' } } as const;

/** The pictures that each brand brings along, in the sizes that their screens are drawn for. */
export const WHITE_LABEL_IMAGES = {
  CARD_LOGO: { source: cardLogo, style: { width: 75, height: 25 } },
  CARD_LOGO_ALT: { source: cardLogoAlt, style: { width: 75, height: 25 } },
  WELCOME_IMAGE: { source: welcomeImage, ...covering },
  WELCOME_IMAGE_1: { source: welcomeImage1, ...covering },
  WELCOME_IMAGE_2: { source: welcomeImage2, ...covering },
  WELCOME_IMAGE_3: { source: welcomeImage3, ...covering },
  WELCOME_IMAGE_4: { source: welcomeImage4, ...covering },
  WALKTHROUGH_LOGO: { source: walkthroughLogo, style: { width: 127, height: 41.83 } },
  QUICK_LINK_SALE: { source: quickLinkSale },
  QUICK_LINK_BROWSE: { source: quickLinkBrowse },
  QUICK_LINK_BUY_AGAIN: { source: quickLinkBuyAgain },
  DELIVERY_PASS_ICON: { source: deliveryPassIcon, style: { width: 50, height: 34 } },
  DELIVERY_PASS_ICON_OUTLINE: {
    source: deliveryPassIconOutline,
    style: { width: 43, height: 29 },
  },
} as const satisfies Record<string, WhiteLabelPicture>;
