import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { CustomerAddress } from '../../addresses/CustomerAddress';
import { useAddresses } from '../../addresses/useAddresses';
import { useCurrentAddress } from '../../addresses/useCurrentAddress';
import { WithComponentTrace } from '../../analytics/WithComponentTrace';
import {
  CloseablePageHeaderWithSubtitle,
  DismissablePageHeaderWithSubtitle,
} from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { StoresOfAddress } from './StoresOfAddress';

/** Where the customer chooses a store for an address: their current one, unless told otherwise. */
export const ChangeStore = WithComponentTrace('ChangeStore')(() => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChangeStore'>>();
  const currentAddress = useCurrentAddress();
  const [chosenAddress, setChosenAddress] = useState<CustomerAddress>();
  const address = chosenAddress ?? params?.address ?? currentAddress;

  const changeAddress = () => {
    if (params?.fromAddress) navigation.goBack();
    else
      NavigationService.push('Addresses', {
        screen: 'Addresses',
        params: { hideEdit: true, addressSelected: setChosenAddress },
      });
  };
  return (
    <Page>
      {params?.isAuthFlow ? (
        <SetUpHeader city={address.city} />
      ) : (
        <CloseablePageHeaderWithSubtitle
          title={TEXT.VIEW_CHOOSE_STORE_TITLE}
          onClose={() => navigation.goBack()}
        />
      )}
      <PageFlatList
        // A list, because lists inside of it learn from it which of their rows are seen.
        data={[address]}
        keyExtractor={() => 'stores'}
        renderItem={({ item }) => (
          <StoresOfAddress
            address={item}
            onChangeAddress={params?.isAuthFlow ? undefined : changeAddress}
          />
        )}
      />
    </Page>
  );
});

/** In the set-up of a new customer the way back leads to their addresses. */
function SetUpHeader({ city }: { city?: string }) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChangeStore'>>();
  const { addresses } = useAddresses();
  const hasAddresses = addresses.size > 0;
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    if (hasAddresses) NavigationService.navigate('Addresses', params);
  };
  return (
    <DismissablePageHeaderWithSubtitle
      title={city ? format(TEXT.VIEW_CHOOSE_STORE_IN, city) : TEXT.VIEW_CHOOSE_STORE_TITLE}
      onDismiss={hasAddresses || navigation.canGoBack() ? goBack : undefined}
    />
  );
}
