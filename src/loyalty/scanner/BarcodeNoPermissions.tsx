import { useNavigation } from '@react-navigation/native';
import { openSettings } from '../../platform/openSettings';
import { Platform } from '../../platform/Platform';
import { TEXT } from '../../text/TEXT';
import { CameraNotice } from './CameraNotice';

/** Closes the scanner on the way to the settings: the next one asks for the camera anew. */
export function BarcodeNoPermissions() {
  const navigation = useNavigation();
  return (
    <CameraNotice
      text={TEXT.VIEW_BARCODE_CAMERA_PERMISSION_DENIED_TITLE}
      subText={TEXT.VIEW_BARCODE_CAMERA_PERMISSION_DENIED_SUB_TITLE}
      actionButtonText={Platform.OS === 'web' ? undefined : TEXT.VIEW_BARCODE_OPEN_SETTINGS}
      actionButtonOnPress={() => {
        openSettings();
        navigation.goBack();
      }}
    />
  );
}
