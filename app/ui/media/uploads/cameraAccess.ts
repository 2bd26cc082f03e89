import { Platform } from 'react-native';

import { showAlert } from '@/platform/alert';
import { hasCameraPermission, requestCameraPermission } from '@/platform/camera';
import { openAppSettings } from '@/platform/links';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';

async function explainRefusal(): Promise<void> {
  const { common, system } = localizedStrings;
  const pressed = await showAlert({
    title: system.guards.camera.button,
    message: system.guards.camera.text,
    buttons: [
      { text: common.alertCancel, style: 'cancel' },
      { text: system.openSettings, style: 'destructive' },
    ],
  });
  if (pressed === 1) await openAppSettings();
}

/**
 * Returns true when the camera permission was already granted. Otherwise it asks for the permission and returns
 * false: the user then opens the camera again. The browser needs no permission, because it opens a file chooser.
 */
export async function checkCameraAccess(): Promise<boolean> {
  if (Platform.OS === 'web' || (await hasCameraPermission())) return true;
  if (!(await requestCameraPermission())) explainRefusal().catch((error) => aLogger.warn(error));
  return false;
}
