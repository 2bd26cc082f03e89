/*
 * Stacks the screens above one toast that has `hasOwnRoom` set and takes its height from them. The
 * toast is looked up in the context on each render and drawn by `ToastUI` as a line. The bottom
 * inset is applied once: by the screens without a notice, by the area below them with one.
 */
import { type PropsWithChildren, useContext, useMemo } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUnderDialogProps } from '@/ui/kit/actionModal/useActionCallback';
import { SafeAreaStylesProvider } from '@/ui/kit/layout/SafeAreaStylesProvider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { notePress } from './lastPress';
import { ToastsContext, useAreToastsShown } from './shownToasts';
import { ToastUI } from './ToastUI';

/** The screens, which make room for the notice of a lasting state. It stands at the bottom, under all of them. */
export function ScreensAboveNotice({ children }: PropsWithChildren) {
  const { altBackground } = useThemedStyles();
  const insets = useSafeAreaInsets();
  const toasts = useContext(ToastsContext);
  const isShown = useAreToastsShown();
  // If several toasts match, the last in the list is drawn. An earlier one appears when that one
  // is removed.
  const notice = isShown ? toasts.findLast(({ hasOwnRoom }) => hasOwnRoom) : undefined;

  // The system's navigation bar lies over the notice then.
  const hasNotice = !!notice;
  // Keeps the same object while the insets and the presence of a notice stay the same, so that the
  // screens do not render again for each toast.
  const screenInsets = useMemo(() => (hasNotice ? { ...insets, bottom: 0 } : insets), [hasNotice, insets]);

  return (
    <View
      style={sharedLayoutStyles.flex}
      {...useUnderDialogProps()}
      onStartShouldSetResponderCapture={notePress}
    >
      <SafeAreaInsetsContext value={screenInsets}>
        <SafeAreaStylesProvider>{children}</SafeAreaStylesProvider>
      </SafeAreaInsetsContext>
      <View
        aria-live="polite"
        style={[sharedLayoutStyles.center, altBackground, notice && { paddingBottom: insets.bottom }]}
      >
        {notice && <ToastUI {...notice} isLine />}
      </View>
    </View>
  );
}
