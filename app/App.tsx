import { useFonts } from 'expo-font';
import { memo, useState } from 'react';
import { Platform } from 'react-native';

import { useNotificationListener } from '@/features/support/pushes/notificationListener';
import { ZavozTelematicsCommandsControllerProvider } from '@/features/zavoz/commands/controller/ZavozTelematicsCommandsControllerProvider';
import { ZavozTelematicsNotifier } from '@/features/zavoz/live/ZavozTelematicsNotifier';
import { AlertHost } from '@/platform/alert';
import { initializeMindbox } from '@/services/marketing/mindbox';
import { queryClient } from '@/services/query/queryClient';
import { useRefetchOnAppFocus } from '@/services/query/useRefetchOnAppFocus';
import { ErrorBoundary } from '@/shell/errors/ErrorBoundary';
import { useMindboxDeepLinks } from '@/shell/incoming/useMindboxDeepLinks';
import { useTracking } from '@/shell/incoming/useTracking';
import { MainNavigator } from '@/shell/stack/MainNavigator';
import { ScreensAboveBanner } from '@/ui/kit/toasts/ScreensAboveBanner';
import { ToastContainer } from '@/ui/kit/toasts/ToastContainer';
import { fontFiles } from '@/ui/theme/fontFiles';

import { AppProviders } from './AppProviders';

const Shell = memo(function Shell() {
  // Keep this order. Effects of child components run first, so `Bootstrap` has blocked the screens by now: whatever
  // these hooks open waits for the start-up.
  useMindboxDeepLinks();
  useTracking({ queryClient });
  useNotificationListener(queryClient);
  useRefetchOnAppFocus();
  // All requests wait for Mindbox, so it is initialized during the first render and not in an effect.
  useState(() => void initializeMindbox());

  return (
    <AppProviders>
      <ZavozTelematicsNotifier />
      <ZavozTelematicsCommandsControllerProvider>
        <ErrorBoundary>
          <ScreensAboveBanner>
            <MainNavigator />
          </ScreensAboveBanner>
          <ToastContainer />
        </ErrorBoundary>
      </ZavozTelematicsCommandsControllerProvider>
      <AlertHost />
    </AppProviders>
  );
});

function App() {
  const [areFontsLoaded, failure] = useFonts(fontFiles);
  // Browsers re-render texts when their font arrives. The phone does not, so it waits under the splash screen.
  const areTextsReady = areFontsLoaded || !!failure || Platform.OS === 'web';
  return areTextsReady ? <Shell /> : null;
}

/** Headless: Android may run the JavaScript in the background without a window. Nothing is started then. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : <App />;
}
