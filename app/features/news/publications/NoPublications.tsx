/*
 * Turns the state of a publications query into a loader or a "nothing found" message through
 * `QueryView`. It makes no request itself, so the parent must pass the same query that fills its
 * list.
 */
import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

/** What a list of publications shows under its heading while it has no items. */
export function NoPublications({ query }: { query: ReadableQuery }) {
  const { common } = useLocale().translations;
  return (
    <QueryView
      query={query}
      loading={listStateLoader}
      empty={
        <ListStateEmpty
          icon={IconEnum.Sadface}
          title={common.nothingFound}
          titleColorVariant="SecondaryText"
        />
      }
    />
  );
}
