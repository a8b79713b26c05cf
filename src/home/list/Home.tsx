import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { useMount } from '../../components/hooks/useMount';
import { Page } from '../../components/page/Page';
import { useAndroidBackHandler } from '../../components/screen/useAndroidBackHandler';
import { useTamberlynTracking } from '../../experiments/useTamberlynTracking';
import { closeApp } from '../../platform/backButton';
import { Platform } from '../../platform/Platform';
import { pushMarketing } from '../../platform/stand-ins/pushMarketing';
import { usePreferencesSurveyOptionsQuery } from '../../preferences/usePreferencesSurveyOptionsQuery';
import { usePreferencesSurveyQuery } from '../../preferences/usePreferencesSurveyQuery';
import { StartUpService } from '../../startup/StartUpService';
import { subscribeToAction } from '../../state/actionListeners';
import { GROCERY_STORE } from '../../state/actionTypes';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { HomeHeader } from '../header/HomeHeader';
import { HomeList } from './HomeList';
import { UpgradeOffer } from './UpgradeOffer';

/** The shop window of the customer's store, and where the signed-in app begins. */
export function Home() {
  useComponentTrace('Home');
  const arePromptsOver = useStartUpPrompts();
  const visit = useStoreVisit();
  useTamberlynTracking('e2e-poc-experiment2');
  useFocusEffect(tellPushMarketing);
  // In a browser the key stays on the page: whoever closes sheet after sheet must not fall out of the shop.
  useAndroidBackHandler(Platform.OS === 'android' ? closeApp : NOOP);
  // The preference screens then open at once.
  usePreferencesSurveyQuery();
  usePreferencesSurveyOptionsQuery();
  return (
    <Page isWide>
      <Analytics location={SCREEN_LOCATIONS.HOME}>
        <HomeHeader mayShowTooltip={arePromptsOver}>
          <HomeList key={visit} />
        </HomeHeader>
        <UpgradeOffer />
      </Analytics>
    </Page>
  );
}

const tellPushMarketing = () => pushMarketing.trackEvent('home_page');

/** Runs them once, and says when they are over. One that fails ends them, and nothing else. */
function useStartUpPrompts() {
  const [areOver, setAreOver] = useState(false);
  useMount(() => {
    const end = () => setAreOver(true);
    StartUpService.showModalsAndActionSheets().then(end, end);
  });
  return areOver;
}

/**
 * Changes with every choice of a store, also of the same one. The list then begins anew at its top:
 * it is covered at that moment, and a browser does not scroll what is covered.
 */
function useStoreVisit() {
  const { store_location_id } = useGroceryStore().store;
  const [choices, setChoices] = useState(0);
  useEffect(
    () =>
      subscribeToAction(GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS, () => setChoices((n) => n + 1)),
    [],
  );
  return `${store_location_id}:${choices}`;
}
