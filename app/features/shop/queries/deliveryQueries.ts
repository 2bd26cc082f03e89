import { keepPreviousData, useQuery } from '@tanstack/react-query';

import type {
  CalculationDeliveryDto,
  ShopCalculationDeliveryResponse,
  ShopDeliveryResponse,
  ShopPaymentResponse,
  ShopPickupPointResponse,
} from '@/api/shop/deliveryRecords';
import { toMapPoint } from '@/features/dealers/points/DealerMapPoint';
import { ShopOrdersInfoApi } from '@/services/backend/registry/shop';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';
import { toDigits } from '@/services/utils/phones';

import { getShopCartQueryKey } from './keys';

type City = string | null | undefined;

/** The clustered map needs `point` and `data`. Missing coordinates are 0. */
export interface ShopPickupPoint extends ShopPickupPointResponse {
  lat: number;
  lon: number;
  point: { lat: number; lon: number };
  data: ShopPickupPointResponse;
}

export const useShopDeliveriesQuery = (city: City, options?: QueryOverrides<ShopDeliveryResponse[]>) =>
  useQuery({
    queryKey: ['shop', city, 'deliveries'],
    queryFn: async () => {
      const response = await ShopOrdersInfoApi.shopOrderInfoControllerGetDeliveries(city ?? undefined);
      return readList({ ...response, data: readRecord(response).deliveries });
    },
    enabled: !!city,
    ...options,
  });

export const getShopPaymentMethodsQueryOptions = (city: City) => ({
  queryKey: ['shop', city, 'payment-methods'],
  queryFn: async () => {
    const response = await ShopOrdersInfoApi.shopOrderInfoControllerGetPayments(city ?? undefined);
    return readList({ ...response, data: readRecord(response).payments });
  },
});

export const useShopPaymentMethodsQuery = (city: City, options?: QueryOverrides<ShopPaymentResponse[]>) =>
  useQuery({ ...getShopPaymentMethodsQueryOptions(city), enabled: !!city, ...options });

function toPickupPoint(data: ShopPickupPointResponse): ShopPickupPoint {
  const point = toMapPoint(data.coords?.latitude, data.coords?.longitude);
  return { ...data, ...point, point, data };
}

export const getShopPickupPointsQueryOptions = (city: City) => ({
  queryKey: ['shop', city, 'pickup-points'],
  queryFn: async () =>
    readList(await ShopOrdersInfoApi.shopOrderInfoControllerGetPickupPointsCdek(city ?? undefined)).map(
      toPickupPoint,
    ),
});

export const useShopPickupPointsQuery = (city: City, options?: QueryOverrides<ShopPickupPoint[]>) =>
  useQuery({ ...getShopPickupPointsQueryOptions(city), enabled: !!city, ...options });

/** `content` describes the cart lines: the cost depends on them, but the body contains only the cart id. */
export const getDeliveryCostQueryKey = (body: CalculationDeliveryDto, content?: string) =>
  [...getShopCartQueryKey(body.cartId), 'delivery-calculate', body, content] as const;

export const fetchDeliveryCost = async (body: CalculationDeliveryDto) =>
  readRecord(await ShopOrdersInfoApi.shopOrderInfoControllerCalculationDelivery(body));

/** While `isPlaceholderData` is true, `data` is the response to the previous body. */
export const useShopOrderCalculateDelivery = (
  body: CalculationDeliveryDto,
  { content, ...options }: QueryOverrides<ShopCalculationDeliveryResponse> & { content?: string } = {},
) =>
  useQuery({
    queryKey: getDeliveryCostQueryKey(body, content),
    queryFn: () => fetchDeliveryCost(body),
    placeholderData: keepPreviousData,
    ...options,
  });

export const fetchPromo = async (phone: string, code: string) =>
  readRecord(await ShopOrdersInfoApi.shopOrderInfoControllerCheckPromoCode(toDigits(phone), code));
