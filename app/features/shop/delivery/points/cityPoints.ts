import { useMemo, useState } from 'react';

import { useSearchField } from '@/ui/kit/forms/useSearchField';

import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { useShopPickupPointsQuery } from '../../queries/deliveryQueries';

const SEARCH_PAUSE = 300;

/** The points of the draft's city. The screen renews them; its tabs come and go, and only read. */
export const useCityPoints = (options = { refetchOnMount: false }) =>
  useShopPickupPointsQuery(useShopOrderInfo().info.address?.city ?? '', options);

/** The city's points whose address holds what is typed into the field. */
export function usePointSearch() {
  const points = useCityPoints();
  const [search, setSearch] = useState('');
  const { value, onChangeText } = useSearchField(setSearch, SEARCH_PAUSE);
  const found = useMemo(() => {
    const wanted = search.toLowerCase();
    return (points.data ?? []).filter(({ address }) => String(address).toLowerCase().includes(wanted));
  }, [points.data, search]);

  return {
    points,
    found,
    /** Also the key of the list, so that every search shows its first hit. */
    search,
    fieldProps: { value, onChange: onChangeText, hideClearButton: !search },
  };
}
