/*
 * Defines the queries for the tariffs and bookings of a car, together with their cache keys. The
 * per-car keys share a prefix with the VIN, so the data of two cars never mixes. Tariffs come from
 * two services and are merged into one list. After a booking or a payment, `refreshTariffs` has to
 * be called, since the lists otherwise count as fresh for a while.
 */
import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';

import { TariffConnectionControllerGetTariffsServiceEnum as Service } from '@/api/telematics/enumerations';
import type {
  CurrentTariffResponse,
  TariffBookingResponse,
  TariffResponse,
} from '@/api/telematics/tariffRecords';
import { TelematicsTariffConnectionApi as TariffsApi } from '@/services/backend/registry/telematics';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readList, readRecord } from '@/services/query/responses';

/**
 * In milliseconds: 15 × 60,000 = 900,000, which is 15 minutes. Within that time, opening another
 * screen with the same query uses the cache.
 */
const TARIFFS_STAY_FRESH = 15 * 60_000;

/**
 * A full key looks like `['zavoz-telematics', 'VIN', 'tariffs', 'current']`.
 */
const getTariffsKey = (vin: string) => ['zavoz-telematics', vin, 'tariffs'] as const;

export const getZavozTelematicsCurrentTariffsQueryKey = (vin: string) =>
  [...getTariffsKey(vin), 'current'] as const;

export const getZavozTelematicsTariffActiveBookingsQueryKey = (vin: string) =>
  [...getTariffsKey(vin), 'active-bookings'] as const;

/** Call it after each request that may have booked or paid a tariff, even if it failed. */
export const refreshTariffs = (client: QueryClient, vin: string): void =>
  void refreshQueries(client, [
    getZavozTelematicsCurrentTariffsQueryKey(vin),
    getZavozTelematicsTariffActiveBookingsQueryKey(vin),
  ]);

/** Fails if one of the two requests fails: half a list would look complete. */
async function readBothServices<Item>(request: (service: Service) => Promise<{ data: Item[] }>) {
  // `Promise.all` keeps the order of its input, so the monitoring tariffs come before the
  // subscriptions, whichever response arrives first.
  const responses = await Promise.all([Service.Monitoring, Service.Subscription].map(request));
  return responses.flatMap((response) => readList(response));
}

/** The active and the booked tariffs of the car. */
export const getZavozTelematicsCurrentTariffsQueryOptions = (vin: string) =>
  queryOptions<CurrentTariffResponse[]>({
    queryKey: getZavozTelematicsCurrentTariffsQueryKey(vin),
    queryFn: async () => {
      const records = await readBothServices((service) =>
        TariffsApi.tariffConnectionControllerGetCurrentTariffs(vin, service),
      );
      // Later code reads `tariff.code` without a check, as `groupTariffs` does, so records without
      // a tariff must not get through.
      return records.filter(({ tariff }) => !!tariff);
    },
  });

/**
 * The stale time is set here and not in the options above, so code that uses those options
 * directly picks its own. `options` come last and can override it.
 */
export const useZavozTelematicsCurrentTariffsQuery = (
  vin: string,
  options?: QueryOverrides<CurrentTariffResponse[]>,
) =>
  useQuery({
    ...getZavozTelematicsCurrentTariffsQueryOptions(vin),
    staleTime: TARIFFS_STAY_FRESH,
    ...options,
  });

export const getZavozTelematicsTariffActiveBookingsQueryOptions = (vin: string) =>
  queryOptions<TariffBookingResponse[]>({
    queryKey: getZavozTelematicsTariffActiveBookingsQueryKey(vin),
    // The request takes no VIN, so its response is narrowed down here. Without the filter,
    // bookings of other cars would be cached under the key of this one.
    queryFn: async () =>
      readList(await TariffsApi.tariffConnectionControllerGetActiveBookings()).filter(
        (booking) => booking.vin === vin,
      ),
    staleTime: TARIFFS_STAY_FRESH,
  });

export const useZavozTelematicsTariffActiveBookingsQuery = (
  vin: string,
  options?: QueryOverrides<TariffBookingResponse[]>,
) => useQuery({ ...getZavozTelematicsTariffActiveBookingsQueryOptions(vin), ...options });

/**
 * The tariffs on offer. `refreshTariffs` leaves this list alone, because its key is not among the
 * two refreshed there.
 */
export const useZavozTelematicsTariffsListQuery = (vin: string, options?: QueryOverrides<TariffResponse[]>) =>
  useQuery<TariffResponse[]>({
    queryKey: [...getTariffsKey(vin), 'list'],
    queryFn: () =>
      readBothServices((service) => TariffsApi.tariffConnectionControllerGetTariffs(vin, service)),
    staleTime: TARIFFS_STAY_FRESH,
    ...options,
  });

/**
 * The key has no VIN, so `refreshTariffs` does not reach this query. No stale time is set here
 * either: it comes from `options` or from the defaults of the client.
 */
export const useZavozTelematicsActiveBookingByIdQuery = (
  bookingId: string,
  options?: QueryOverrides<TariffBookingResponse>,
) =>
  useQuery<TariffBookingResponse>({
    queryKey: ['zavoz-telematics', 'tariffs', 'active-bookings', bookingId],
    queryFn: async () => readRecord(await TariffsApi.tariffConnectionControllerGetActiveBooking(bookingId)),
    ...options,
  });
