import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** Caches a report that a car has sent. Cancels a running fetch, whose older response would overwrite the report. */
export function cacheReport<Data>(client: QueryClient, queryKey: QueryKey, report: Data): void {
  void client.cancelQueries({ queryKey });
  client.setQueryData(queryKey, report);
}
