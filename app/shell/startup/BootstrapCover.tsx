import { CommonActions } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { memo, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { bootstrapStyles } from '@/features/auth/lock/bootstrapStyles';
import { waitForFirstQueries } from '@/navigation/gates';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { endedSessionParams } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';
import { entireScreenHeight } from '@/services/constants/layout';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { getHexOpacity } from '@/services/utils/colors';
import { wait } from '@/services/utils/wait';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { AppLogo } from '@/ui/media/artwork/AppLogo';
import { StartupScene } from '@/ui/media/artwork/StartupScene';
import { COLORS } from '@/ui/theme/palettes';
import { EffectsThemeConfigEnum } from '@/ui/theme/themeConfig';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { BootstrapNeon } from './BootstrapNeon';
import { type InitialRoute, useBootstrapState } from './bootstrapState';

const TRACK_WIDTH = 192;
const FULL_BAR_TIME_MS = 500;
const entrance = { duration: 1200, easing: Easing.out(Easing.ease) };

/** The screens that replace the start-up cover, the last one on top. */
export function getFirstScreens(initialRoute: InitialRoute, isAuth: boolean | null) {
  // The session was rejected during the start-up, so there is no user to unlock for.
  if ((isAuth || initialRoute === 'Lock') && !storage.getRefreshToken()) {
    return [{ name: 'Tabs' }, { name: 'Logout', params: endedSessionParams }];
  }
  // The app was closed during a sign-out, which is finished now.
  if (storage.general.getBoolean(GeneralStorageKeysEnum.IS_SIGNING_OUT))
    return [{ name: 'Tabs' }, { name: 'Logout' }];
  // The unlock may have expired while the app was in the background during the start-up.
  if (isAuth && initialRoute === 'Tabs' && !checkIsPinAuthValid())
    return [{ name: 'Tabs' }, { name: 'Lock' }];
  const isOnboarded = storage.general.getBoolean(GeneralStorageKeysEnum.IS_ONBOARDED);
  const target = initialRoute === 'Onboarding' && isOnboarded ? 'Tabs' : initialRoute;
  if (target === 'Tabs') return [{ name: 'Tabs' }];
  const params = target === 'Onboarding' ? { isStartup: true } : undefined;
  return [{ name: 'Tabs' }, { name: target, params }];
}

/** Covers the screens during the start-up, then opens the first ones. */
export function BootstrapCover() {
  const { initialRoute, loadingProgressSharedValue } = useBootstrapState();
  const { effectsTheme } = useAppTheme();
  const { isAuth } = useAuth();
  const navigation = useAppNavigation();

  // The tabs are rendered in the background while the full progress bar is shown. Not earlier: the first responses
  // decide which tab is the first.
  const prepareTabs = useEffectEvent(() => navigation.preload('Tabs'));
  const openFirstScreens = useEffectEvent((route: InitialRoute) => {
    const { preloadedRoutes } = navigation.getState();
    // Reusing the key keeps the preloaded screen.
    const routes = getFirstScreens(route, isAuth).map((screen) => ({
      ...screen,
      key: preloadedRoutes.find(({ name }) => name === screen.name)?.key,
    }));
    navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  });
  useEffect(() => {
    if (!initialRoute) return;
    void waitForFirstQueries()
      .then(() => Promise.all([wait(FULL_BAR_TIME_MS), prepareTabs()]))
      .then(() => openFirstScreens(initialRoute));
  }, [initialRoute]);

  return (
    <View style={bootstrapStyles.container} testID="BOOTSTRAP_COVER">
      <StatusBar style="light" />
      {effectsTheme === EffectsThemeConfigEnum.Neon ? (
        <BootstrapNeon />
      ) : (
        <LoadingScene progress={loadingProgressSharedValue} />
      )}
    </View>
  );
}

const LoadingScene = memo(function LoadingScene({ progress }: { progress: SharedValue<number> }) {
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0.9);

  useEffect(() => {
    scale.set(withTiming(1.04, entrance));
    opacity.set(withTiming(1, entrance));
  }, [scale, opacity]);

  const sceneStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));
  const thumbStyle = useAnimatedStyle(() => ({
    width: withTiming(Math.min(progress.get(), 1) * TRACK_WIDTH),
  }));

  return (
    <>
      <Animated.View style={[bootstrapStyles.container, sceneStyle]}>
        <StartupScene />
      </Animated.View>
      <View style={[StyleSheet.absoluteFill, sharedLayoutStyles.center]}>
        <AppLogo width={TRACK_WIDTH} />
        <View style={styles.track}>
          <Animated.View style={[styles.thumb, thumbStyle]} />
        </View>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: entireScreenHeight / 2 + 20,
    width: TRACK_WIDTH,
    height: 2,
    borderRadius: 1,
    overflow: 'hidden',
    backgroundColor: getHexOpacity('#FFFFFF', 10),
  },
  thumb: { height: '100%', borderRadius: 1, backgroundColor: COLORS.primary400 },
});
