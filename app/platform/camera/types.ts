import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface QrCameraProps {
  /** Set it to false while the screen or the app is in the background, to switch the camera off. */
  isActive: boolean;
  /** Called repeatedly with the texts of all visible QR codes. */
  onCodes: (codes: string[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows the back camera and reads QR codes. Requires the camera permission. */
export type QrCameraComponent = (props: QrCameraProps) => ReactElement | null;

/** Both never reject. The request shows a prompt only if the system still allows it. */
export type HasCameraPermission = () => Promise<boolean>;
export type RequestCameraPermission = () => Promise<boolean>;
