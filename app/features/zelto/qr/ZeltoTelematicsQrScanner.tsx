import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { QrCamera } from '@/platform/camera';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useThrottle } from '@/ui/kit/listStates/useThrottle';

import { QrScannerOverlay } from './QrScannerOverlay';
import { useQrLogin } from './useQrLogin';

const ONE_FRAME = 16;

export function ZeltoTelematicsQrScanner() {
  const isFocused = useIsFocused();
  // Not read from the app's state: it may still be that of the system's question for the permission.
  const [isInFront, setIsInFront] = useState(true);
  useAppRestoredFromBackground(
    () => setIsInFront(true),
    () => setIsInFront(false),
  );
  const { isBusy, handleCodes } = useQrLogin();
  const report = useThrottle((codes: string[]) => void handleCodes(codes), { wait: ONE_FRAME });

  return (
    <View style={styles.layers} testID="QR_SCANNER">
      <QrCamera isActive={isFocused && isInFront} style={StyleSheet.absoluteFill} onCodes={report} />
      <QrScannerOverlay />
      {isBusy && <Empty isLoading containerStyle={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ layers: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
