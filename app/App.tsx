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
import { useMindboxDeepLinks } from '@/shell/outside/useMindboxDeepLinks';
import { useTracking } from '@/shell/outside/useTracking';
import { MainNavigator } from '@/shell/stack/MainNavigator';
import { ScreensAboveBanner } from '@/ui/kit/toasts/ScreensAboveBanner';
import { ToastContainer } from '@/ui/kit/toasts/ToastContainer';
import { fontFiles } from '@/ui/theme/fontFiles';

import { AppProviders } from './AppProviders';

const Shell = memo(function Shell() {
  // In this order. The start-up below has closed its gates by the time these run, so what they open waits there.
  useMindboxDeepLinks();
  useTracking({ queryClient });
  useNotificationListener(queryClient);
  useRefetchOnAppFocus();
  // Every request waits for this, so it begins with the first render.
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
  // A browser draws texts anew when their font arrives. The phone does not: it waits, under the splash screen.
  const areTextsReady = areFontsLoaded || !!failure || Platform.OS === 'web';
  return areTextsReady ? <Shell /> : null;
}

/** A shell that runs the app's code in the background, without a window, says so: nothing is begun there. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : <App />;
}
