import { type RouteProp, useRoute } from '@react-navigation/native';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { BarcodeScanner } from './BarcodeScanner';

export function LoyaltyBarcodeScannerScreen() {
  const goBack = useRemoveRoute();
  const { onScanSuccess, programName } =
    useRoute<RouteProp<Routes, 'LoyaltyBarcodeScanner'>>().params ?? {};
  return (
    <BarcodeScanner
      instructions={programName && format(TEXT.VIEW_BARCODE_LOYALTY_SCAN_INSTRUCTIONS, programName)}
      goBack={goBack}
      onScan={(text) => {
        onScanSuccess?.(text);
        goBack();
      }}
    />
  );
}
