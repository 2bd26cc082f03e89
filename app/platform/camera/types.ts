import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface QrCameraProps {
  /** False switches the camera off while another screen or another app is in front. */
  isActive: boolean;
  /** The texts of all QR codes in sight, again and again while they stay there. */
  onCodes: (codes: string[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** The picture of the back camera, which reads QR codes. Needs the permission. */
export type QrCameraComponent = (props: QrCameraProps) => ReactElement | null;

/** Never reject; the request asks the owner where the system still lets the app ask. */
export type HasCameraPermission = () => Promise<boolean>;
export type RequestCameraPermission = () => Promise<boolean>;
