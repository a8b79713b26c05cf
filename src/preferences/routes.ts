import { DietaryPreferences } from './dietary/DietaryPreferences';
import { DietaryPreferencesConfirmed } from './dietary/DietaryPreferencesConfirmed';
import { DietaryPreferencesLoading } from './dietary/DietaryPreferencesLoading';
import { AddPreferredShopper } from './shoppers/AddPreferredShopper';
import { PreferredShopperMembership } from './shoppers/PreferredShopperMembership';
import { PreferredShoppers } from './shoppers/PreferredShoppers';
import { RemoveShopperModal } from './shoppers/RemoveShopperModal';
import { ShopperUnpaired } from './shoppers/ShopperUnpaired';

export const dietaryScreens = {
  DietaryPreferencesScreen: () => DietaryPreferences,
  DietaryPreferencesConfirmedScreen: () => DietaryPreferencesConfirmed,
  DietaryPreferencesLoadingScreen: () => DietaryPreferencesLoading,
};

export const shopperScreens = {
  AddPreferredShopper: () => AddPreferredShopper,
  PreferredShopperMembership: () => PreferredShopperMembership,
  PreferredShoppers: () => PreferredShoppers,
  ShopperUnpaired: () => ShopperUnpaired,
};

export const shopperModals = {
  RemoveShopperModal: () => RemoveShopperModal,
};
