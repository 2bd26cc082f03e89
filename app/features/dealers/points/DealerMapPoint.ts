import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { MapPoint } from '@/platform/maps/types';

/** A dealer of the backend or of the dealer system, with its coordinates. A missing coordinate is 0. */
export interface DealerMapPoint<Dealer = ExternalDealerResponse> {
  point: MapPoint;
  data: Dealer;
}

export type PricedDealerPoint = DealerMapPoint<LSDealerPoint & { cost: string }>;

export const toMapPoint = (lat: unknown, lon: unknown): MapPoint => ({
  lat: Number(lat) || 0,
  lon: Number(lon) || 0,
});

export const isOnMap = ({ lat, lon }: MapPoint): boolean => lat !== 0 && lon !== 0;
