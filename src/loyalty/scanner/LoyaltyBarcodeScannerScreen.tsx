import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { Routes } from '../../navigation/routes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { BarcodeScanner } from './BarcodeScanner';

export function LoyaltyBarcodeScannerScreen() {
  const navigation = useNavigation();
  const { onScanSuccess, programName } =
    useRoute<RouteProp<Routes, 'LoyaltyBarcodeScanner'>>().params ?? {};
  return (
    <BarcodeScanner
      instructions={programName && format(TEXT.VIEW_BARCODE_LOYALTY_SCAN_INSTRUCTIONS, programName)}
      goBack={() => navigation.goBack()}
      onScan={(text) => {
        onScanSuccess?.(text);
        navigation.goBack();
      }}
    />
  );
}
