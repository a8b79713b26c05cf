import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import {
  CloseablePageHeaderWithSubtitle,
  DismissablePageHeaderWithSubtitle,
} from '../../components/page-header/PageHeaderWithSubtitle';
import { useAndroidBackHandler } from '../../components/screen/useAndroidBackHandler';
import type { Routes } from '../../navigation/routes';
import { closeApp } from '../../platform/backButton';
import { TEXT } from '../../text/TEXT';
import { logOut } from '../../user/userActions';
import { getIsAnonymousUser } from '../../user/userSelectors';

/** In the set-up a guest goes back to the welcome, and a new customer has nothing to go back to. */
export function NewAddressHeader() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { params } = useRoute<RouteProp<Routes, 'AuthNewAddress'>>();
  const isGuest = useSelector(getIsAnonymousUser);
  const goBack = () => navigation.goBack();
  // In the set-up a guest's way back is a sign-out, which the back key should not be.
  useAndroidBackHandler(() => (params?.isAuthFlow ? closeApp() : false));

  if (!params?.isAuthFlow)
    return <CloseablePageHeaderWithSubtitle title={TEXT.TITLE_ADDRESS_ADD} onClose={goBack} />;
  if (isGuest)
    return (
      <DismissablePageHeaderWithSubtitle
        title={TEXT.TITLE_WHERE_SHOULD_WE_DELIVER}
        subTitle={TEXT.SUBTITLE_ADD_ADDRESS}
        onDismiss={() => dispatch(logOut())}
      />
    );
  return (
    <DismissablePageHeaderWithSubtitle
      title={TEXT.TITLE_ADDRESS_ADD}
      onDismiss={params.isFromAddresses ? goBack : undefined}
    />
  );
}
