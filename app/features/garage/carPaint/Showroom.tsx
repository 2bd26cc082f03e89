import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CarStickerResponse } from '@/api/content/carRecords';
import { buildConfig } from '@/services/config/buildConfig';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { getBottomInset } from '@/services/utils/layout';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { WebPage } from '@/ui/webScreens/WebPage';

import type { CarPaintFormValues } from './carPaintForm';
import { ColorRow } from './ColorRow';
import { CAR_PAINT_BASE_CONTENT_HEIGHT } from './order/CarPaintBottomSheet';
import { StickerCarousel } from './StickerCarousel';
import type { CarPaintPage } from './useCarPaintPage';

/** Created once: a new URL, for example after a change of the theme, would reload the page and lose the choices. */
function usePageUrl(sessionId: string): string {
  const theme = useAppTheme();
  const [url] = useState(() => {
    const query = new URLSearchParams({
      sessionId,
      bgColor: theme.commonBackground,
      textColor: theme[TextColorEnum.Primary],
      primaryColor: theme.primary400,
    });
    return `${buildConfig.REACT_WEBSITE_URL}/car-paint?${query}`;
  });
  return url;
}

function DarkModeButton({ onPress }: { onPress: () => void }) {
  const texts = useLocale().translations.carService.carPaint;
  const isDark = useWatch<CarPaintFormValues, 'darkMode'>({ name: 'darkMode' });
  return (
    <IconButton
      accessibilityLabel={texts.darkMode}
      accessibilityRole="switch"
      aria-checked={isDark}
      icon={isDark ? IconEnum.Night16 : IconEnum.Day16}
      sizeVariant={ButtonIconSizeEnum.Medium}
      style={styles.darkMode}
      styleVariant={isDark ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.SecondaryBlack}
      onPress={onPress}
    />
  );
}

const Heading = ({ children }: { children: string }) => (
  <Typography accessibilityRole="header" fontWeight={600} style={sharedLayoutStyles.paddingHorizontal}>
    {children}
  </Typography>
);

/** The web page that shows the car, with native controls over it. */
export function Showroom({
  page,
  stickers,
}: {
  page: CarPaintPage;
  stickers: readonly CarStickerResponse[];
}) {
  const texts = useLocale().translations.carService.carPaint;
  const { commonBackground } = useAppTheme();
  const { paddingTop } = useSafeAreaStyles();
  const sheetHeight = getBottomInset(useSafeAreaInsets(), CAR_PAINT_BASE_CONTENT_HEIGHT + 24);
  const url = usePageUrl(page.sessionId);
  const transparent = getHexOpacity(commonBackground, 0);

  return (
    <>
      <WebPage
        isBouncing={false}
        isLoadingShown
        style={[StyleSheet.absoluteFill, { backgroundColor: commonBackground }]}
        url={url}
      />
      <View style={[sharedLayoutStyles.flex, pointerEventsStyles['box-none']]}>
        <View style={[paddingTop, { backgroundColor: commonBackground }]} />
        <View>
          <LinearGradient
            colors={[commonBackground, transparent]}
            locations={[0.2, 1]}
            style={styles.topFade}
          />
          <TopBar />
        </View>
        <DarkModeButton onPress={page.toggleDarkMode} />

        <LinearGradient colors={[transparent, commonBackground]} style={styles.bottomFade} />
        <View
          style={[styles.controls, { backgroundColor: commonBackground, paddingBottom: sheetHeight + 8 }]}
        >
          <Heading>{texts.color}</Heading>
          <ColorRow onChoose={page.chooseColor} />
          <Heading>{texts.paint}</Heading>
          <StickerCarousel stickers={stickers} onChoose={page.chooseSticker} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  topFade: { ...StyleSheet.absoluteFill, bottom: -48, pointerEvents: 'none' },
  darkMode: { marginLeft: layoutPadding, marginTop: 12 },
  bottomFade: { height: 72, marginTop: 'auto', pointerEvents: 'none' },
  controls: { gap: 10 },
});
