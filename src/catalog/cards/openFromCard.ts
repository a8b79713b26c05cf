import { NavigationService } from '../../navigation/NavigationService';
import type { ProductRecord } from '../../products/ProductRecord';

export const openInstructions = (product: ProductRecord) =>
  NavigationService.push('AddInstructionsForm', { product });

export const openVariationPicker = (product: ProductRecord) =>
  NavigationService.push('VariationPickerActionSheetOrModal', { product });
