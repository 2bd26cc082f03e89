import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** Caches what a car reports by itself. Cancels a running fetch: its response may be older, and would overwrite it. */
export function takeReport<Data>(client: QueryClient, queryKey: QueryKey, report: Data): void {
  void client.cancelQueries({ queryKey });
  client.setQueryData(queryKey, report);
}
