import { type InfiniteData, type QueryKey, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import { UnifiedFormTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderResponse, ShopOrdersResponse } from '@/api/shop/orderRecords';
import type { UnifiedFormOrder } from '@/api/shop/UnifiedFormApi';
import type { RouteId } from '@/navigation/routeId';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { ShopOrdersApi, UnifiedFormApi } from '@/services/backend/registry/shop';
import { getStatus } from '@/services/errors/apiErrorBody';
import { makeOnce } from '@/services/query/makeOnce';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readOptionalRecord, readRecord } from '@/services/query/responses';

import {
  SHOP_PAGE_SIZE,
  getCarStickerOrdersQueryKey,
  getShopOrderByIdQueryKey,
  getShopOrdersQueryKey,
} from './keys';
import { ShopOrderStatusEnum } from '../shopEnums';

const { CancellationCompleted } = ShopOrderStatusEnum;

type OrdersPage = PagedListResponse<ShopOrdersResponse>;
type StickersPage = PagedListResponse<UnifiedFormOrder>;

export const useShopOrdersInfiniteQuery = (options?: PagedQueryOverrides<OrdersPage>) =>
  useInfiniteQuery<OrdersPage, Error, InfiniteData<OrdersPage>, QueryKey, number>({
    queryKey: getShopOrdersQueryKey(),
    ...pagesOf((skip) => ShopOrdersApi.shopOrderControllerFindMany(SHOP_PAGE_SIZE, skip)),
    ...options,
  });

/** Returns null on 404: the order does not exist or belongs to another user. */
async function fetchOrder(id: RouteId): Promise<ShopOrderResponse | null> {
  try {
    return readOptionalRecord(await ShopOrdersApi.shopOrderControllerGetOrder(String(id)));
  } catch (failure) {
    if (getStatus(failure) === 404) return null;
    throw failure;
  }
}

export const useShopOrderByIdQuery = (id: RouteId, options?: QueryOverrides<ShopOrderResponse | null>) =>
  useQuery({
    queryKey: getShopOrderByIdQueryKey(id),
    queryFn: () => fetchOrder(id),
    ...options,
  });

export const useCarStickerOrdersInfiniteQuery = (options?: PagedQueryOverrides<StickersPage>) =>
  useInfiniteQuery<StickersPage, Error, InfiniteData<StickersPage>, QueryKey, number>({
    queryKey: getCarStickerOrdersQueryKey(),
    ...pagesOf((skip) =>
      UnifiedFormApi.unifiedFormOrderControllerSearch(
        UnifiedFormTypeEnum.CarStickerForm,
        SHOP_PAGE_SIZE,
        skip,
      ),
    ),
    ...options,
  });

/**
 * Sends a request that sets the order to `status`. The shop rejects duplicates, so after a lost response the status
 * shows whether the request has arrived.
 */
export const changeOrderOnce = (id: RouteId, status: ShopOrderStatusEnum, change: () => Promise<unknown>) =>
  makeOnce(change, async () => {
    const order = await fetchOrder(id);
    return order?.status === status ? order : undefined;
  });

/** Cancels an unpaid order. The caller must invalidate the orders. */
export function autoCancelOrder(id: RouteId): Promise<unknown> {
  void trackAnalyticsEvent(AnalyticsShopEnum.CancelOrderImmediately);
  return changeOrderOnce(id, CancellationCompleted, () =>
    ShopOrdersApi.shopOrderControllerCancelOrder(String(id), { reason: 'User request (unpaid)' }),
  );
}

export async function fetchPaymentLink(id: RouteId): Promise<string> {
  const { payload } = readRecord(await ShopOrdersApi.shopOrderControllerGetPaymentLink(String(id)));
  if (!payload?.link) throw new Error('The payment link is missing');
  return payload.link;
}
