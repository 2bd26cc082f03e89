import type { LSDealerPoint, LSMarketingAction } from '@/api/garage/dealerRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { RouteId } from '@/navigation/routeId';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

export interface DealersMapParams {
  /** Locks the brand picker. */
  brandFilter?: BrandConfigEnum;
  /** A dealer whose card opens at once. */
  dealerPointId?: RouteId;
  isPromos?: boolean;
  /** Hides the brand picker. */
  hideHeader?: boolean;
  /** Makes the map a picker, which returns `dealerPointId` to this route or tab. */
  backPickerToScreen?: string;
  isTabScreen?: boolean;
  /** Go back with the pick, except to a tab. */
  additionalParams?: object;
}

export type DealersRouteParams = {
  DealersMap: DealersMapParams | undefined;
  DealerDetails: {
    /** "ls" shows `lsDealer`, "infotech" `dealer`. */
    type: 'ls' | 'infotech';
    dealer?: ExternalDealerResponse;
    lsDealer?: LSDealerPoint;
    /** Whose promotions are shown. */
    selectedBrand?: BrandConfigEnum;
    /** The formatted price of the maintenance, for the picker. */
    cost?: string;
    isPicker?: boolean;
    hideActions?: boolean;
    backPickerToScreen?: string;
  };
  DealerConfirmOnboarding: { dealerPointId?: RouteId } | undefined;
  GarageDealerInfo: { dealerPointId: RouteId };
  DealerPromo: {
    actionId: RouteId;
    dealerId?: RouteId;
    brand?: BrandConfigEnum;
    marketingAction?: LSMarketingAction;
  };
};
