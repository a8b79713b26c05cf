import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tooltip } from '../../components/tooltip/Tooltip';
import { EXPERIMENT_ALIAS, TOOLTIP_STYLE } from '../../config/constants';
import { useVariation } from '../../experiments/useVariation';
import { getUserPermissions } from '../../notifications/notificationsSelectors';
import { push } from '../../platform/push';
import { quietly } from '../../platform/quietly';
import { TEXT } from '../../text/TEXT';
import { setStoreTooltipViewed, useHasShownTooltip } from './storeTooltipStorage';

/** Tells the customer, once, that the store's picture leads to other stores. */
export function StoreTooltip({ target }: { target: RefObject<View | null> }) {
  const variation = useVariation(EXPERIMENT_ALIAS.STORE_TOOLTIP);
  const { pushPermissionsAttempted } = useSelector(getUserPermissions);
  const isUnseen = useHasShownTooltip() === false;
  // Where the phone asks about push notifications, that question comes first.
  const isItsTurn = pushPermissionsAttempted || !push.needsPermission;
  if (variation === 0 || !isLarkoApp || !isItsTurn || !isUnseen) return null;
  return (
    <Tooltip
      isVisible
      target={target}
      title={TEXT.TOOLTIP_TITLE}
      body={TEXT.TOOLTIP_BODY}
      variant={variation === 1 ? TOOLTIP_STYLE.FANCY_TIP : TOOLTIP_STYLE.MINIMAL_TIP}
      onClose={() => quietly(setStoreTooltipViewed)}
    />
  );
}
