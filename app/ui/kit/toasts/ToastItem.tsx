import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated';

import { layoutPadding } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { Toast } from './toastTypes';
import { ToastUI } from './ToastUI';
import { useToastsDispatch } from './useToastsDispatch';

const DEFAULT_TIMEOUT = 4000;
/** How long one that stays is seen whole. */
const WHOLE_FOR = 5000;

interface ToastItemProps {
  toast: Toast;
  isNewest: boolean;
}

/**
 * The box of one toast: comes and goes, and keeps its time. One that stays, or that a newer one has followed,
 * shrinks to a line, which a press makes whole again.
 */
export function ToastItem({ toast, isNewest }: ToastItemProps) {
  const themedStyles = useThemedStyles();
  const dispatch = useToastsDispatch();
  const [shrunk, setShrunk] = useState<Toast>();
  const isLine = !isNewest || shrunk === toast;

  // A replaced or patched toast is a new record, so its time begins anew.
  useEffect(() => {
    const { id, isAutoDismissible, autoDismissTimeout = DEFAULT_TIMEOUT } = toast;
    const timer = isAutoDismissible
      ? setTimeout(() => dispatch({ actionType: 'hide-by-id', id }), autoDismissTimeout)
      : setTimeout(() => setShrunk(toast), WHOLE_FOR);
    return () => clearTimeout(timer);
  }, [dispatch, toast]);

  // Merged, because a browser draws the parts of a shadow only together.
  const boxStyle = StyleSheet.flatten([
    themedStyles.commonBGWithShadow,
    toastSharedStyles.toastContainer,
    isLine && styles.line,
  ]);

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} layout={LinearTransition} style={boxStyle}>
      <ToastUI {...toast} isLine={isLine} />
      {isLine && (
        <StyledTouchableOpacity
          accessibilityLabel={toast.message}
          style={StyleSheet.absoluteFill}
          onPress={() => dispatch({ actionType: 'bring-forward', id: toast.id })}
        />
      )}
    </Animated.View>
  );
}

export const toastSharedStyles = StyleSheet.create({
  toastContainer: {
    borderRadius: 10,
    marginHorizontal: layoutPadding,
    elevation: 6,
    shadowRadius: 3.7,
    shadowOpacity: 0.5,
  },
});

const styles = StyleSheet.create({ line: { alignSelf: 'center' } });
