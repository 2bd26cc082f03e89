import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the one window of the kit
import { Modal, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useRegisteredOverlay } from './useRegisteredOverlay';

type DialogWindowProps = PropsWithChildren<{
  isOpen: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}>;

/** A small dialog in a window of its own, above everything else. */
export function DialogWindow({ isOpen, onClose, style, children }: DialogWindowProps) {
  const themedStyles = useThemedStyles();
  const isShown = useRegisteredOverlay(isOpen, onClose, true);
  const returnFocus = useRestoreFocus(isShown);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={isShown}
      onRequestClose={onClose}
      onDismiss={returnFocus}
    >
      <View style={styles.layer}>
        <View style={styles.backdrop} onStartShouldSetResponder={() => true} onResponderRelease={onClose} />
        <View style={[themedStyles.surface, styles.panel, style]}>{children}</View>
      </View>
    </Modal>
  );
}

/** In a browser, closing the dialog returns the focus to the element that had it before. */
function useRestoreFocus(isOpen: boolean) {
  const focusedBefore = useRef<HTMLElement>(null);
  // A layout effect, because the window takes the focus in a passive effect.
  useLayoutEffect(() => {
    if (isOpen && Platform.OS === 'web') focusedBefore.current = document.activeElement as HTMLElement | null;
  }, [isOpen]);
  return () => focusedBefore.current?.focus({ preventScroll: true });
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000080' },
  panel: { width: '100%', maxWidth: 400, maxHeight: '100%' },
});
