import { LoyaltyProgramFormScreen } from './form/LoyaltyProgramFormScreen';
import { LoyaltyProgramsScreen } from './list/LoyaltyProgramsScreen';
import { LoyaltyBarcodeScannerScreen } from './scanner/LoyaltyBarcodeScannerScreen';

/** Wherever the form is, its scan button needs the scanner. */
export const loyaltyFormScreens = {
  LoyaltyProgramForm: () => LoyaltyProgramFormScreen,
  LoyaltyBarcodeScanner: () => LoyaltyBarcodeScannerScreen,
};
export const loyaltyScreens = {
  LoyaltyPrograms: () => LoyaltyProgramsScreen,
  ...loyaltyFormScreens,
};
