import { NavigationService } from '../navigation/NavigationService';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { select } from '../state/effects';

/** Whoever comes by a link shops for the cart. Above an order that was left open, every plus would add to that. */
export function* leaveOpenOrder() {
  if (yield* select(getIsCurrentContextOrder)) NavigationService.navigate('Home');
}
