/*
 * Camera permission and QR scanning on phones, built on `expo-camera`. A failed permission call
 * counts as not granted.
 */
import { Camera, CameraView } from 'expo-camera';

import type { HasCameraPermission, QrCameraComponent, RequestCameraPermission } from './types';

export const hasCameraPermission: HasCameraPermission = () =>
  Camera.getCameraPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

export const requestCameraPermission: RequestCameraPermission = () =>
  Camera.requestCameraPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/**
 * While inactive, the camera view is not rendered at all, which releases the camera. Each scan
 * brings one code, which is wrapped in a list to fit `onCodes`.
 */
export const QrCamera: QrCameraComponent = ({ isActive, onCodes, style }) =>
  isActive ? (
    <CameraView
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      facing="back"
      onBarcodeScanned={({ data }) => onCodes([data])}
      style={style}
    />
  ) : null;
