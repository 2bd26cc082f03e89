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

/** The maintenance notice that replaces a screen, with a back button. */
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
          // When maintenance work starts or ends, the new key makes React Navigation close the open screens of this
          // route.
          navigationKey={isClosed ? `${name}_disabled` : name}
          component={isClosed ? ClosedScreen : screen}
          // Covers have no boundary: its back button would leave them. If one fails, the error screen of the whole
          // app is shown.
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

/** The app's only stack: all screens except the tabs. */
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

  // Memoized, because the navigator processes all routes again when it gets new elements.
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
