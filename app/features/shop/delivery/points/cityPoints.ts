import { useMemo, useState } from 'react';

import { useSearchField } from '@/ui/kit/forms/useSearchField';

import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { useShopPickupPointsQuery } from '../../queries/deliveryQueries';

const SEARCH_DEBOUNCE_MS = 300;

/** Pickup points in the draft's city. Only the screen refetches them on mount, not its tabs, which mount often. */
export const useCityPoints = (options = { refetchOnMount: false }) =>
  useShopPickupPointsQuery(useShopOrderInfo().info.address?.city ?? '', options);

export function usePointSearch() {
  const points = useCityPoints();
  const [search, setSearch] = useState('');
  const { value, onChangeText } = useSearchField(setSearch, SEARCH_DEBOUNCE_MS);
  const found = useMemo(() => {
    const query = search.toLowerCase();
    return (points.data ?? []).filter(({ address }) => String(address).toLowerCase().includes(query));
  }, [points.data, search]);

  return {
    points,
    found,
    /** Use it as the `key` of the list too, so that each search starts at the top. */
    search,
    fieldProps: { value, onChange: onChangeText, hideClearButton: !search },
  };
}
