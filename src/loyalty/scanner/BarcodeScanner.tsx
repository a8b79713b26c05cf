import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Page } from '../../components/page/Page';
import { ErrorBoundary } from '../../components/screen/ErrorBoundary';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { Platform } from '../../platform/Platform';
import { useBarcodeCamera } from '../../platform/useBarcodeCamera';
import { TEXT } from '../../text/TEXT';
import { BarcodeMask } from './BarcodeMask';
import { BarcodeNoPermissions } from './BarcodeNoPermissions';
import { CameraNotice } from './CameraNotice';
import { ScannerHeader } from './ScannerHeader';
import { TypedCode } from './TypedCode';

interface BarcodeScannerProps {
  /** Called once, however many barcodes are read. */
  onScan: (text: string) => void;
  goBack: () => void;
  instructions?: string;
}

/** A page that reads one barcode. Many browsers cannot, so there it can always be typed as well. */
export function BarcodeScanner({ onScan, ...props }: BarcodeScannerProps) {
  const isHandedOver = useRef(false);
  function handOver(text: string) {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    onScan(text);
  }
  return (
    <Page isWide>
      <ErrorBoundary FallbackComponent={CameraProblem}>
        <Camera {...props} onScan={handOver} />
      </ErrorBoundary>
      {Platform.OS === 'web' && <TypedCode onDone={handOver} />}
    </Page>
  );
}

function Camera({ onScan, goBack, instructions }: BarcodeScannerProps) {
  const [isTorchOn, setIsTorchOn] = useState(false);
  const { access, hasTorch, picture } = useBarcodeCamera({
    isActive: useIsFocused(),
    isTorchOn,
    onRead: onScan,
  });
  const isAllowed = access === 'pending' || access === 'allowed';
  return (
    <View style={cls('flx-i')}>
      <ScannerHeader
        goBack={goBack}
        isOverCamera={isAllowed}
        instructions={instructions}
        isTorchOn={isTorchOn}
        onSwitchTorch={hasTorch ? () => setIsTorchOn(!isTorchOn) : undefined}
      />
      {isAllowed && (
        <View style={cls('flx-i jcc bg-SECONDARY')}>
          {picture}
          {access === 'pending' ? (
            <ActivityIndicator size="large" color={COLORS.WHITE} aria-label="Loading" />
          ) : (
            <BarcodeMask />
          )}
        </View>
      )}
      {access === 'refused' && <BarcodeNoPermissions />}
      {access === 'absent' && (
        <CameraNotice
          text={TEXT.VIEW_BARCODE_NO_SCANNER_TITLE}
          subText={TEXT.VIEW_BARCODE_NO_SCANNER_SUB_TITLE}
        />
      )}
    </View>
  );
}

function CameraProblem() {
  const navigation = useNavigation();
  return (
    <>
      <ScannerHeader goBack={() => navigation.goBack()} />
      <CameraNotice text={TEXT.ERROR_TITLE} subText={TEXT.ERROR_BODY} />
    </>
  );
}
