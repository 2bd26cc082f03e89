import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';

/** The loading, error or empty state of a list of pickup points. */
export function NoPoints({ points }: { points: ReadableQuery<unknown[]> }) {
  const { noPoints } = useLocale().translations.shop.createOrder;
  return (
    <QueryView
      query={points}
      loading={<Empty isLoading containerStyle={sharedLayoutStyles.mv32} />}
      empty={<NothingFound text={points.data?.length === 0 ? noPoints : undefined} />}
    />
  );
}
