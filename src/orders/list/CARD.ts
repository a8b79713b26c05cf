import { cls } from '../../components/theme/classes';

/** The frame of an order's card, and of its placeholder. */
export const CARD = {
  frame: cls('flx-row mh3 mt3 br2 layer_1'),
  left: [cls('wp30 aic pv3 ph2 bg-GREY_05'), { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 }],
  right: cls('flx-i pa3'),
  logoSize: isTablet ? 60 : 56,
};
