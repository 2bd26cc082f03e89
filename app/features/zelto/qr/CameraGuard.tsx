import { type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { hasCameraPermission, requestCameraPermission } from '@/platform/camera';
import { openAppSettings } from '@/platform/links';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { IconEnum } from '@/ui/theme/icons';

const GLYPH_SIZE = layoutWidth / 3;

/** Renders its children when the camera permission is granted, else buttons to grant it. */
export function CameraGuard({
  containerStyle,
  children,
}: PropsWithChildren<{ containerStyle?: StyleProp<ViewStyle> }>) {
  const { system } = useLocale().translations;
  const [isGranted, setIsGranted] = useState<boolean>();

  useEffect(() => {
    const ask = async () => {
      const isKnown = await hasCameraPermission();
      setIsGranted(isKnown);
      if (!isKnown) setIsGranted(await requestCameraPermission());
    };
    void ask();
  }, []);
  // The permission may have been changed in the system settings.
  useAppRestoredFromBackground(() => void hasCameraPermission().then(setIsGranted));

  if (isGranted === undefined) return null;
  if (isGranted) return children;
  return (
    <View style={[styles.message, containerStyle]}>
      <Typography
        icon={IconEnum.Camera}
        colorVariant="secondary400"
        textAlign="center"
        style={styles.glyph}
      />
      <Typography textAlign="center">{system.guards.camera.text}</Typography>
      <ButtonWithText
        text={system.guards.camera.button}
        onPress={() => void requestCameraPermission().then(setIsGranted)}
      />
      <ButtonWithText
        styleVariant={ButtonStyleVariantEnum.Secondary}
        text={system.openSettings}
        onPress={() => void openAppSettings().catch(aLogger.debugError)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, justifyContent: 'center', gap: 16 },
  glyph: { fontSize: GLYPH_SIZE, lineHeight: GLYPH_SIZE },
});
