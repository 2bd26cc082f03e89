import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ModelResponse } from '@/api/content/carRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { BOTTOM_SHEET_HANDLE_HEIGHT, layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { getBottomInset } from '@/services/utils/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum, iconButtonLayoutStyles } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { SnapSheet } from '@/ui/kit/sheets/SnapSheet';
import { SnapSheetScrollView } from '@/ui/kit/sheets/SnapSheetScrollView';
import { useIsSheetRaised, useSnapSheet } from '@/ui/kit/sheets/useSnapSheet';
import { IconEnum } from '@/ui/theme/icons';

import { OrderForm } from './OrderForm';
import { SheetLink } from './SheetLink';

const BUTTON_SIZE = iconButtonLayoutStyles[ButtonIconSizeEnum.Medium].height;
const SPARE_HEIGHT = 24 - BOTTOM_SHEET_HANDLE_HEIGHT;
export const CAR_PAINT_BASE_CONTENT_HEIGHT = BUTTON_SIZE + SPARE_HEIGHT;
const HEADER_PADDING = layoutPadding / 2;
const HEADER_HEIGHT = CAR_PAINT_BASE_CONTENT_HEIGHT + HEADER_PADDING;

function Header() {
  const { carService, common } = useLocale().translations;
  const { position, collapse, expand } = useSnapSheet();
  const isRaised = useIsSheetRaised();
  const arrowStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(position.get(), [0, 1], [0, -180], 'clamp')}deg` }],
  }));

  return (
    <View style={[sharedLayoutStyles.rowCenterBetween, styles.header]}>
      <Typography accessibilityRole="header" size={18} fontWeight={600}>
        {carService.carPaint.formTitle}
      </Typography>
      <Animated.View style={arrowStyle}>
        <IconButton
          accessibilityLabel={isRaised ? common.collapse : common.expand}
          icon={IconEnum.ArrowUp}
          sizeVariant={ButtonIconSizeEnum.Medium}
          style={styles.arrow}
          onPress={isRaised ? collapse : expand}
        />
      </Animated.View>
    </View>
  );
}

/** Fades out with the sheet, otherwise its first line would be visible behind the system's navigation bar. */
function Body({ onHeight, children }: PropsWithChildren<{ onHeight: (height: number) => void }>) {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { position } = useSnapSheet();
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [0, 0.2], [0, 1], 'clamp'),
  }));
  return (
    <Animated.View
      style={[paddingBottomHorizontal, styles.body, fading]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}

function SignInOffer() {
  const texts = useLocale().translations.modals.service.authRequest;
  const navigation = useAppNavigation();
  const { collapse } = useSnapSheet();
  return (
    <>
      <Typography style={sharedLayoutStyles.mb24}>{texts.text}</Typography>
      <ButtonWithText text={texts.submitText} onPress={() => navigation.navigate('LoginByPhone')} />
      <SheetLink text={texts.cancelText} onPress={collapse} />
    </>
  );
}

export function CarPaintBottomSheet({ carModel }: { carModel: ModelResponse }) {
  const { isAuth } = useAuth();
  const { topPosition } = useSafeAreaStyles();
  const collapsedHeight = getBottomInset(useSafeAreaInsets()) + CAR_PAINT_BASE_CONTENT_HEIGHT;
  const [expandedHeight, setExpandedHeight] = useState<number>();

  const measureBody = (bodyHeight: number) => {
    // In browsers, the height is 0 while another screen covers this one.
    if (bodyHeight > 0)
      setExpandedHeight(Math.max(collapsedHeight, HEADER_HEIGHT + bodyHeight + SPARE_HEIGHT));
  };

  return (
    <View style={[styles.container, topPosition]}>
      <SnapSheet
        hasHandle={false}
        snapPoints={[collapsedHeight, expandedHeight ?? '50%']}
        testID="CAR_PAINT.SHEET"
      >
        <Header />
        <SnapSheetScrollView>
          <Body onHeight={measureBody}>{isAuth ? <OrderForm carModel={carModel} /> : <SignInOffer />}</Body>
        </SnapSheetScrollView>
      </SnapSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  header: { height: HEADER_HEIGHT, paddingTop: HEADER_PADDING, paddingHorizontal: layoutPadding },
  // With large texts, the label of the first field would be cut off without it.
  body: { paddingTop: HEADER_PADDING },
  arrow: { borderRadius: BUTTON_SIZE / 2 },
});
