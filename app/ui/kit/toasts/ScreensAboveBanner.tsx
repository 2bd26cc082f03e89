/*
 * Puts the screens in a column with an area for one banner, which is picked from the toasts in the
 * context on each render. While a banner is there, the bottom inset moves with it: the screens
 * read 0 from their own insets context, and the banner area pads itself by the real value. Touches
 * are reported to `recordTouch` in the capture phase, before the controls below handle them.
 */
import { type PropsWithChildren, useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useUnderDialogProps } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';
import { SafeAreaStylesProvider } from '@/ui/kit/layout/SafeAreaStylesProvider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { isBanner } from './changeToasts';
import { recordTouch } from './lastTouch';
import { ToastsContext, useAreToastsShown } from './shownToasts';
import type { Toast } from './toastTypes';
import { ToastUI } from './ToastUI';
import { useToastsDispatch } from './useToastsDispatch';

/** Renders the screens, and below them the newest banner. The screens become smaller for it. */
export function ScreensAboveBanner({ children }: PropsWithChildren) {
  const { altBackground } = useThemedStyles();
  const insets = useSafeAreaInsets();
  const toasts = useContext(ToastsContext);
  const areToastsShown = useAreToastsShown();
  // The keyboard would cover the banner. Without it, an input bar sits right on the keyboard.
  const isKeyboardOpen = useKeyboardState(({ isVisible }) => isVisible);
  // The banners that are not picked stay in the list, so closing the newest one brings back the
  // one before it.
  const banner = areToastsShown && !isKeyboardOpen ? toasts.findLast(isBanner) : undefined;

  // With a banner, the screens need no bottom inset: the banner has it.
  const hasBanner = !!banner;
  // Memoized, because a new object would render all readers of the insets context again. It
  // depends on a boolean, so one banner can replace another without new insets.
  const screenInsets = useMemo(() => (hasBanner ? { ...insets, bottom: 0 } : insets), [hasBanner, insets]);

  // The banner area stays mounted while it is empty, so the live region already exists when a
  // banner enters it. The key gives each banner a fresh error boundary.
  return (
    <View
      style={sharedLayoutStyles.flex}
      {...useUnderDialogProps()}
      onStartShouldSetResponderCapture={recordTouch}
    >
      <SafeAreaInsetsContext value={screenInsets}>
        <SafeAreaStylesProvider>{children}</SafeAreaStylesProvider>
      </SafeAreaInsetsContext>
      <View
        testID="BANNER"
        aria-live="polite"
        style={[altBackground, banner && { paddingBottom: insets.bottom }]}
      >
        {banner && <Banner key={banner.id} toast={banner} />}
      </View>
    </View>
  );
}

/**
 * Adds a close button, unless the toast is persistent or brings its own dismiss button. The error
 * boundary encloses only the content, so a banner that fails to render can still be closed.
 */
function Banner({ toast }: { toast: Toast }) {
  const { translations } = useLocale();
  const dispatch = useToastsDispatch();
  const { id, isPersistent, dismissText } = toast;
  return (
    <View style={sharedLayoutStyles.row}>
      <View style={sharedLayoutStyles.flex}>
        <SectionErrorBoundary data={toast}>
          <ToastUI {...toast} />
        </SectionErrorBoundary>
      </View>
      {!isPersistent && !dismissText && (
        <StyledTouchableOpacity
          accessibilityLabel={translations.common.close}
          hitSlop={UXTapZone}
          style={styles.close}
          onPress={() => dispatch({ actionType: 'hide-by-id', id })}
        >
          <Typography icon={IconEnum.Cross} size={24} />
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

/**
 * Stays at the top beside a long message. The margin of 16 equals the padding in `ToastUI`, which
 * puts the cross level with the icon.
 */
const styles = StyleSheet.create({ close: { alignSelf: 'flex-start', marginVertical: 16, marginRight: 16 } });
