import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, type PropsWithChildren, useEffect, useMemo } from 'react';

import { waitForNavigationReady } from '@/navigation/gates';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RootRouteParams } from '@/navigation/routeParams';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { hideSplashScreen } from '@/platform/splashScreen';
import { useTechWorksQuery } from '@/services/appConfig/techWorks';
import { isProdMode } from '@/services/constants/flags';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { keepMandatoryOnTop } from './keepMandatoryOnTop';
import { featureRouteEntries } from './rootRoutes';
import { isCover } from './screenBlockers';
import { useNetReachable } from './useNetReachable';
import { usePolicyAlert } from '../prompts/usePolicyAlert';
import { useStartupPrompts } from '../prompts/useStartupPrompts';
import { BootstrapCover } from '../startup/BootstrapCover';
import { useBootstrapState } from '../startup/bootstrapState';
import { Tabs } from '../tabs/Tabs';
import { TechWorksStub } from '../tabs/TechWorksStub';

export const AppStack = createNativeStackNavigator<RootRouteParams>();

const DeveloperStack = lazyScreen(() => import('../developer/DeveloperStack'), 'DeveloperStack');

const modalRoutes = featureRouteEntries.filter(([, { isModal }]) => isModal);
const pushedRoutes = featureRouteEntries.filter(([, { isModal }]) => !isModal);

/** The notice in place of a screen, with that screen's way back. */
const ClosedScreen = () => (
  <FullScreenBackLayout>
    <TechWorksStub />
  </FullScreenBackLayout>
);

const layoutWithBoundary = ({ children }: PropsWithChildren) => <ScreenBoundary>{children}</ScreenBoundary>;

function registerRoutes(isStockClosed: boolean) {
  const renderRoutes = (routes: typeof featureRouteEntries) =>
    routes.map(([name, { screen, options, isClosedWithStock }]) => {
      const isClosed = isClosedWithStock && isStockClosed;
      return (
        <AppStack.Screen
          key={name}
          name={name}
          // A new key takes the open screens of the other state off the stack.
          navigationKey={isClosed ? `${name}_disabled` : name}
          component={isClosed ? ClosedScreen : screen}
          // These must not be left by a way back, so their failure is the whole app's.
          layout={isCover(name) ? undefined : layoutWithBoundary}
          options={options}
        />
      );
    });

  return (
    <>
      <AppStack.Screen name="Tabs" component={Tabs} />
      <AppStack.Group screenOptions={{ animation: 'simple_push' }}>
        {renderRoutes(pushedRoutes)}
        <AppStack.Screen name="Bootstrap" component={BootstrapCover} options={{ gestureEnabled: false }} />
        {!isProdMode && <AppStack.Screen name="Test" component={DeveloperStack} />}
      </AppStack.Group>
      <AppStack.Group screenOptions={{ animation: 'simple_push', presentation: 'modal' }}>
        {renderRoutes(modalRoutes)}
      </AppStack.Group>
    </>
  );
}

/** The app's one stack: every screen but the tabs' own. */
export const AppStackNavigator = memo(function AppStackNavigator() {
  const { initialRoute } = useBootstrapState();
  const { commonBackground } = useThemedStyles();
  const isStockClosed = !!useTechWorksQuery().data?.cars_stock;

  usePolicyAlert(initialRoute !== null);
  useStartupPrompts();
  useNetReachable();

  useEffect(() => {
    void waitForNavigationReady().then(hideSplashScreen);
  }, []);

  // The navigator reads and checks all its routes again whenever it is given new ones.
  const routes = useMemo(() => registerRoutes(isStockClosed), [isStockClosed]);

  return (
    <AppStack.Navigator
      initialRouteName={initialRoute ? 'Tabs' : 'Bootstrap'}
      UNSTABLE_router={keepMandatoryOnTop}
      screenOptions={{ headerShown: false, contentStyle: commonBackground }}
    >
      {routes}
    </AppStack.Navigator>
  );
});
