import type { LSDealerPoint, LSMarketingAction } from '@/api/garage/dealerRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { RouteId } from '@/navigation/routeId';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

export interface DealersMapParams {
  /** Selects the brand and disables the brand picker. */
  brandFilter?: BrandConfigEnum;
  /** The dealer whose card opens at once. */
  dealerPointId?: RouteId;
  isPromos?: boolean;
  /** Hides the brand picker. */
  hideHeader?: boolean;
  /** The user chooses a dealer, whose `dealerPointId` is returned to this route or tab. */
  backPickerToScreen?: string;
  isTabScreen?: boolean;
  /** Returned together with `dealerPointId`, except to a tab. */
  additionalParams?: object;
}

export type DealersRouteParams = {
  DealersMap: DealersMapParams | undefined;
  DealerDetails: {
    /** "ls" shows `lsDealer`, "infotech" shows `dealer`. */
    type: 'ls' | 'infotech';
    dealer?: ExternalDealerResponse;
    lsDealer?: LSDealerPoint;
    /** The brand of the promotions. */
    selectedBrand?: BrandConfigEnum;
    /** The formatted price of the maintenance. Shown only with `isPicker`. */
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
