import { trackLoginEventToLS } from '@/features/cars/dealerSystem/trackLoginEventToLS';
import { dealerSystemVisitListeners } from '@/services/auth/sessionListeners';
import { syncBrowserTabs } from '@/services/auth/syncBrowserTabs';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import { subscribeOnNetworkRestoration } from '@/services/query/queryClient';

/** Runs once per process, also without a screen. */
export function startThirdPartyServices(): void {
  // The map SDK is large, so it is not loaded in builds without a key.
  if (buildConfig.REACT_YMAP_KEY) {
    import('@/platform/maps').then(
      ({ startMaps }) => startMaps(buildConfig.REACT_YMAP_KEY),
      (failure) => aLogger.warn(failure),
    );
  }
  subscribeOnNetworkRestoration();
  syncBrowserTabs();
  dealerSystemVisitListeners.add(trackLoginEventToLS);
}
