import { type BarcodeType, Camera, CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useState } from 'react';
import { PermissionsAndroid, Platform, StyleSheet } from 'react-native';
import { TEXT } from '../text/TEXT';

interface BarcodeCameraOptions {
  /** The camera runs only while this is true. */
  isActive: boolean;
  isTorchOn: boolean;
  /** Called again and again while a barcode is in sight. */
  onRead: (text: string) => void;
}
export interface BarcodeCamera {
  /** Only browsers are "absent": those without a camera, or without a reader of barcodes. */
  access: 'pending' | 'allowed' | 'refused' | 'absent';
  hasTorch: boolean;
  /** What the camera sees. It fills its parent, and must be shown unless access is refused or absent. */
  picture: ReactNode;
}

const EVERY_TYPE: BarcodeType[] = [
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

/** On iOS the words of the question stand in app.json. */
async function askForCamera() {
  if (Platform.OS !== 'android') return (await Camera.requestCameraPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
    title: '',
    message: TEXT.VIEW_BARCODE_CAMERA_PERMISSION_TITLE,
    buttonPositive: 'OK',
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Asks for the back camera and reads barcodes with it. A camera that fails is thrown, for an error boundary. */
export function useBarcodeCamera({
  isActive,
  isTorchOn,
  onRead,
}: BarcodeCameraOptions): BarcodeCamera {
  const [access, setAccess] = useState<BarcodeCamera['access'] | Error>('pending');
  useEffect(() => {
    askForCamera().then(
      (isGranted) => setAccess(isGranted ? 'allowed' : 'refused'),
      (error) => setAccess(new Error(String(error))),
    );
  }, []);
  if (access instanceof Error) throw access;

  const picture = access === 'allowed' && isActive && (
    <CameraView
      mute
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: EVERY_TYPE }}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={({ message }) => setAccess(new Error(message))}
      style={StyleSheet.absoluteFill}
    />
  );
  return { access, hasTorch: true, picture };
}
