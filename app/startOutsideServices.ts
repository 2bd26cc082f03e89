import { trackLoginEventToLS } from '@/features/cars/dealerSystem/trackLoginEventToLS';
import { followOtherTabs } from '@/services/auth/followOtherTabs';
import { dealerSystemVisitListeners } from '@/services/auth/sessionListeners';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import { subscribeOnNetworkRestoration } from '@/services/query/queryClient';

/** What runs once per process, with or without a screen. */
export function startOutsideServices(): void {
  // Maps are large: a build without a key never loads their code here.
  if (buildConfig.REACT_YMAP_KEY) {
    import('@/platform/maps').then(
      ({ startMaps }) => startMaps(buildConfig.REACT_YMAP_KEY),
      (failure) => aLogger.warn(failure),
    );
  }
  subscribeOnNetworkRestoration();
  followOtherTabs();
  dealerSystemVisitListeners.add(trackLoginEventToLS);
}
