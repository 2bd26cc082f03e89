/*
 * Covers the app with a translucent layer that shows an animation and, if `progress` is given, a
 * percentage. The layer is rendered through a portal, so it does not matter how deep in the tree
 * the loader is mounted, and unmounting it uncovers the screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import loaderAnimation from '@/assets/animations/loader.json';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { getHexOpacity } from '@/services/utils/colors';
import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { Typography } from '@/ui/kit/basics/Typography';
import { useModalFocus } from '@/ui/kit/overlays/useModalFocus';
import { Portal } from '@/ui/kit/portal/Portal';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface PageLoaderProps {
  /** From 0 to 100. */
  progress?: SharedValue<number>;
}

/**
 * The percentage is state of this small component, so a new number renders the text and not the
 * whole layer.
 */
function ProgressText({ progress }: Required<PageLoaderProps>) {
  const [percent, setPercent] = useState(0);
  // The reaction runs on the UI thread, so the state setter has to be scheduled on the React
  // Native thread. Comparing rounded values saves renders: 41.6 and 42.3 both give 42, and the
  // second one sets nothing.
  useAnimatedReaction(
    () => Math.round(progress.get()),
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setPercent, current);
    },
    [progress],
  );
  // At 0 the text is transparent but keeps its place, so the centred animation does not jump when
  // the first number appears.
  return (
    <Typography colorVariant="primary400" style={percent > 0 ? undefined : styles.hidden}>
      {percent}%
    </Typography>
  );
}

function LoaderLayer({ progress }: PageLoaderProps) {
  const appTheme = useAppTheme();
  const layer = useRef<View>(null);
  // Makes everything below unreachable; the back button does not close this layer.
  useModalFocus(layer, true, () => undefined);

  // The `tabIndex` of -1 allows code to focus the layer but keeps it out of the tab order.
  return (
    <View
      ref={layer}
      accessibilityRole="progressbar"
      aria-label={localizedStrings.screenReader.loading}
      aria-busy
      tabIndex={-1}
      style={[styles.layer, { backgroundColor: getHexOpacity(appTheme.altBackground, 60) }]}
    >
      <View style={[styles.tile, { backgroundColor: appTheme.altBackground }]}>
        <VectorAnimation
          colorFilters={appTheme.primary400Lottie}
          source={loaderAnimation}
          speed={1.75}
          style={styles.animation}
        />
      </View>
      {progress && <ProgressText progress={progress} />}
    </View>
  );
}

/** Covers the whole app while it is mounted. */
export function PageLoader({ progress }: PageLoaderProps) {
  return (
    <Portal>
      <LoaderLayer progress={progress} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...noFocusRing,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  animation: { width: 32, height: 32 },
  hidden: { opacity: 0 },
});
