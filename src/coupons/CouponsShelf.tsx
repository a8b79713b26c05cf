/*
 * Turns a shelf's items into coupon cards of one width and hands them to `Shelf`, with a way to
 * the coupon gallery. As the width is fixed, the list can place a card without measuring it and
 * can tell how many fill the window at first.
 */
import { cls } from '../components/theme/classes';
import { WINDOW } from '../config/WINDOW';
import { NavigationService } from '../navigation/NavigationService';
import type { RendererProps } from '../shelves/RendererProps';
import { Shelf } from '../shelves/Shelf';
import { CouponCard } from './CouponCard';
import type { ServerCoupon } from './CouponRecord';

/** No wider than the narrowest window, or its button would lie outside. */
const CARD = { width: Math.min(330, WINDOW.WIDTH - 24), marginTop: 12, marginHorizontal: 6 };
/**
 * In a window of 390 a card keeps its 330 and a cell takes 342; at 320 the card shrinks to 296 and
 * the cell to 308.
 */
const CELL_WIDTH = CARD.width + 2 * CARD.marginHorizontal;
/** With a card's own margin, the first one begins under the title. */
const ROW = { paddingHorizontal: 16 - CARD.marginHorizontal };

/** A row of coupon cards. */
export const CouponsShelf = ({ shelf, preventAnalytics, style }: RendererProps) => (
  <Shelf
    title={shelf.name}
    viewAllPressed={openGallery}
    data={shelf.items as ServerCoupon[]}
    keyExtractor={keyOf}
    renderItem={renderCard}
    contentContainerStyle={[cls('flx-g-1 jcc'), ROW]}
    getItemLayout={placeOf}
    initialNumToRender={Math.ceil(WINDOW.WIDTH / CELL_WIDTH)}
    maxToRenderPerBatch={2}
    windowSize={3}
    preventAnalytics={preventAnalytics}
    style={style}
  />
);

const openGallery = () => NavigationService.navigate('Deals', { screen: 'CouponGallery' });
const keyOf = ({ coupon_id }: ServerCoupon) => coupon_id;
const renderCard = ({ item }: { item: ServerCoupon }) => (
  <CouponCard coupon_id={item.coupon_id} fallback={item} isOnShelf style={CARD} />
);
/**
 * Must agree with `ROW` and `CARD`: with cells of 342, index 2 begins at 10 + 2 * 342 = 694.
 */
const placeOf = (_: unknown, index: number) => ({
  index,
  length: CELL_WIDTH,
  offset: ROW.paddingHorizontal + index * CELL_WIDTH,
});
