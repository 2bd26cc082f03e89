import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

/** The loading, failure and empty states of a history list. `isLoading` belongs to a second query of the list. */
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
