import { useRef, useState } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';
import { TextButton } from '../../components/buttons/TextButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useMount } from '../../components/hooks/useMount';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { POSITION } from '../../config/constants';
import { displayLarkoAPIError } from '../../net/displayLarkoAPIError';
import { NETWORK_ERROR } from '../../platform/httpClient';
import { readPosition } from '../../platform/position';
import { withTimeout } from '../../platform/withTimeout';
import { TEXT } from '../../text/TEXT';
import type { NewAddress } from '../CustomerAddress';
import { fetchCurrentLocation } from './placeService';

type Found = { address?: NewAddress; message?: string };

async function locate(): Promise<Found> {
  try {
    const answer = fetchCurrentLocation(await readPosition());
    const address = await withTimeout(answer, POSITION.TIMEOUT, NETWORK_ERROR);
    return { address, message: TEXT.ADDRESS_SEARCH_MESSAGE };
  } catch (error) {
    return { message: displayLarkoAPIError(error) };
  }
}

/** Looks once where the customer is, and offers the address there. */
export function CurrentLocation({
  onReviewAddress,
}: {
  onReviewAddress: (address?: NewAddress) => void;
}) {
  const [found, setFound] = useState<Found>();
  useMount(() => void locate().then(setFound));
  // The button that had the focus has made way for this.
  const title = useRef<View>(null);
  useMount(() => setFocus(title));
  const { address, message } = found ?? {};
  const review = () => onReviewAddress(address);
  return (
    <View>
      <View ref={title} accessible>
        <Text style={cls('f_c2 GREY_9')}>Current Location</Text>
      </View>
      <View aria-live="polite" style={[cls('pv2 bb b--GREY_1 jcc'), { minHeight: 48 }]}>
        {address ? (
          <Touchable onPress={review}>
            <Text style={cls('f_b1 GREY_9')}>
              {[address.street1, address.city, address.state].join(', ')}
            </Text>
          </Touchable>
        ) : (
          <Text style={cls('f_b1 GREY_6')}>{found ? message : TEXT.ADDRESS_LOCATOR_SEARCHING}</Text>
        )}
      </View>
      {/* The place is kept, so that nothing moves when the button comes. */}
      <View style={cls('aifs jcc h5')}>
        {found && (
          <TextButton
            text={address ? TEXT.ADDRESS_LOCATOR_CURRENT_LOCATION : TEXT.ADDRESS_SEARCH_MANUAL}
            style={{ minHeight: 44 }}
            onPress={review}
          />
        )}
      </View>
    </View>
  );
}
