import type { DealersRouteParams } from '@/features/dealers/routeParams';

import type { TourTable } from '../stop';

export const dealersTour: TourTable<DealersRouteParams> = {
  DealersMap: 'unbuilt',
  DealerDetails: 'unbuilt',
  DealerConfirmOnboarding: 'unbuilt',
  GarageDealerInfo: 'unbuilt',
  DealerPromo: 'unbuilt',
};
