import type { RouteId } from '@/navigation/routeId';

export type DealersRouteParams = {
  DealersMap:
    | {
        brandFilter?: number;
        dealerPointId?: RouteId;
        isPromos?: boolean;
        hideHeader?: boolean;
        backPickerToScreen?: string;
        isTabScreen?: boolean;
        additionalParams?: object;
      }
    | undefined;
  DealerDetails: {
    type: 'ls' | 'infotech';
    dealer?: object;
    lsDealer?: object;
    selectedBrand?: number;
    cost?: string;
    isPicker?: boolean;
    hideActions?: boolean;
    backPickerToScreen?: string;
  };
  DealerConfirmOnboarding: { dealerPointId?: RouteId } | undefined;
  GarageDealerInfo: { dealerPointId: RouteId };
  DealerPromo: { actionId: RouteId; dealerId: RouteId; brand: RouteId; marketingAction?: object };
};
