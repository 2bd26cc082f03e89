import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useIsOverlayDoorShut } from '@/ui/kit/overlays/useOverlayDoor';

import { ToastsContext } from './shownToasts';
import { ToastItem } from './ToastItem';
import { useToastAllowance } from './useToastAllowance';

/** The height of the highest top bar. */
const TOP_BAR_ROOM = 60;

/** Draws the toasts at the top of the screen, the newest first. Belongs after everything that they may cover. */
export function ToastContainer() {
  const safeAreaStyles = useSafeAreaStyles();
  const toasts = useContext(ToastsContext);
  const { areToastsAllowed } = useToastAllowance();
  const isLocked = useIsOverlayDoorShut();
  const isShown = areToastsAllowed && !isLocked;

  // One that neither goes by itself nor waits for an answer would block the way back for good.
  const isAnyStaying = toasts.some(
    (toast) => !toast.isAutoDismissible && (!toast.showActivityIndicator || toast.isOpenEnded),
  );

  return (
    <View
      aria-live="polite"
      style={[
        styles.container,
        safeAreaStyles.topPosition,
        isAnyStaying && styles.belowTopBar,
        !isShown && styles.hidden,
      ]}
    >
      {isShown && toasts.map((toast) => <ToastItem key={toast.id} toast={toast} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'column-reverse',
    gap: 8,
    paddingTop: layoutPadding / 2,
    pointerEvents: 'box-none',
  },
  belowTopBar: { marginTop: TOP_BAR_ROOM },
  // Toasts that are only taken away would fade out over the lock.
  hidden: { display: 'none' },
});
