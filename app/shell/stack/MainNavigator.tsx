import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { CommunityZoomWrapper } from '@/features/community/media/zoom/CommunityZoomWrapper';
import { StockFiltersProvider } from '@/features/stock/filters/StockFiltersProvider';
import { finishNavigationReadyPromise } from '@/navigation/gates';
import { linking } from '@/navigation/linking';
import { getCurrentRoute, navigationRef } from '@/navigation/navigationRef';
import { registerRoutingInstrumentation } from '@/platform/crashReports';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { stripSecrets } from '@/services/logger/stripSecrets';

import { AppStackNavigator } from './AppStackNavigator';
import { closeUsersScreens } from './closeUsersScreens';
import { updateScreenBlockers } from './screenBlockers';
import { useLockOnReturn } from './useLockOnReturn';
import { offerRoutesByName } from '../developer/routesByName';
import { useIncomingLinks } from '../incoming/useIncomingLinks';
import { useUpdatePrompt } from '../prompts/useUpdatePrompt';

export function MainNavigator() {
  const lastRouteName = useRef<string>(undefined);

  useIncomingLinks();
  useLockOnReturn();
  useUpdatePrompt();
  useEffect(() => userLeftListeners.add(closeUsersScreens), []);

  const handleReady = () => {
    updateScreenBlockers(navigationRef.getRootState()?.routes);
    finishNavigationReadyPromise();
    offerRoutesByName();
    registerRoutingInstrumentation(navigationRef);
    lastRouteName.current = getCurrentRoute()?.name;
  };

  const handleStateChange = () => {
    updateScreenBlockers(navigationRef.getRootState()?.routes);
    const route = getCurrentRoute();
    if (!route || route.name === lastRouteName.current) return;
    const from = lastRouteName.current;
    lastRouteName.current = route.name;
    trackAnalyticsEvent(`nav_${route.name}`, { from, params: route.params && stripSecrets(route.params) });
  };

  return (
    <StockFiltersProvider>
      <NavigationContainer
        ref={navigationRef}
        linking={linking}
        documentTitle={{ formatter: () => 'A&L' }}
        onReady={handleReady}
        onStateChange={handleStateChange}
      >
        <CommunityZoomWrapper>
          <AppStackNavigator />
        </CommunityZoomWrapper>
      </NavigationContainer>
    </StockFiltersProvider>
  );
}
