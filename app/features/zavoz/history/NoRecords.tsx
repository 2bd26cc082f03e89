import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

/** What a list of the unit's past shows while it has no records. `isLoading` is for a second query that it waits for. */
export function NoRecords({ query, isLoading }: { query: ReadableQuery; isLoading?: boolean }) {
  const { nothingFound } = useLocale().translations.common;
  const render = (isWaiting?: boolean) => (
    <Empty
      isLoading={isWaiting}
      text={nothingFound}
      textColorVariant="SecondaryText"
      containerStyle={sharedLayoutStyles.flexGrow}
    />
  );
  return <QueryView query={query} loading={render(true)} empty={render(isLoading)} />;
}
