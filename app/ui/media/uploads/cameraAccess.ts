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
 * True when the camera may be opened now. Otherwise the user is asked for the permission, and starts the
 * camera anew after granting it.
 */
export async function checkCameraAccess(): Promise<boolean> {
  if (await hasCameraPermission()) return true;
  if (!(await requestCameraPermission())) explainRefusal().catch((error) => aLogger.warn(error));
  return false;
}
