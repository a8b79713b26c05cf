import { Fragment } from 'react';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import type { PickupLocation } from '../AvailableStores';
import { PickupListCard } from './PickupListCard';

interface PickupListProps {
  locations: PickupLocation[];
  /** The place where the customer picks up already. */
  currentLocationId?: number | null;
  busyStore?: unknown;
  onSelect: (location: PickupLocation) => void;
}

export const PickupList = ({
  locations,
  currentLocationId,
  busyStore,
  onSelect,
}: PickupListProps) => (
  <>
    <Heading level={2} style={cls('f_t2 GREY_9 gutter-h pt3')}>
      {TEXT.VIEW_CHOOSE_STORE_PICKUP_TITLE}
    </Heading>
    {locations.map((location, i) => (
      <Fragment key={location.store_location_id}>
        {i > 0 && <VerticalDividerLine />}
        <PickupListCard
          location={location}
          isActive={location.store_location_id === currentLocationId}
          isBusy={location === busyStore}
          onPress={onSelect}
        />
      </Fragment>
    ))}
  </>
);
