import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { QrCamera } from '@/platform/camera';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useThrottle } from '@/ui/kit/listStates/useThrottle';

import { QrScannerOverlay } from './QrScannerOverlay';
import { useQrLogin } from './useQrLogin';

const FRAME_MS = 16;

export function ZeltoTelematicsQrScanner() {
  const isFocused = useIsFocused();
  // Do not initialize from `AppState`: it may still be inactive because of the permission dialog.
  const [isInForeground, setIsInForeground] = useState(true);
  useAppRestoredFromBackground(
    () => setIsInForeground(true),
    () => setIsInForeground(false),
  );
  const { isBusy, handleCodes } = useQrLogin();
  const report = useThrottle((codes: string[]) => void handleCodes(codes), { wait: FRAME_MS });

  return (
    <View style={styles.layers} testID="QR_SCANNER">
      <QrCamera isActive={isFocused && isInForeground} style={StyleSheet.absoluteFill} onCodes={report} />
      <QrScannerOverlay />
      {isBusy && <Empty isLoading containerStyle={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ layers: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
