/*
 * Filters the dealers by the text of the search field and lists them as cards. The filter runs on
 * a debounced copy of the text, so typing does not search the list at each key. Cards have no
 * title action here, since this view covers the map.
 */
import { useMemo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDebounce } from 'use-debounce';

import type { PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';

import { DealersListCard, getDealerKey } from './DealersListCard';
import { NoDealersPicture } from './NoDealersPicture';

const DEBOUNCE_MS = 300;

interface DealersListSearchProps {
  points: readonly PricedDealerPoint[];
  searchValue: string;
  isPicker: boolean;
  onCardClick: (point: PricedDealerPoint) => void;
}

/**
 * Looks for the text anywhere in the name or the city, ignoring case. The address is searched only
 * if the dealer has no name, just as the card shows it then.
 */
const matches = ({ data }: PricedDealerPoint, text: string) =>
  [data.Descr || data.Address, data.City].some((field) =>
    (field ?? '').toUpperCase().includes(text.toUpperCase()),
  );

export function DealersListSearch({ points, searchValue, isPicker, onCardClick }: DealersListSearchProps) {
  const { paddingBottomGrow } = useSafeAreaStyles();
  const [settledText] = useDebounce(searchValue, DEBOUNCE_MS);
  // An empty text matches each dealer, because every string includes the empty one.
  const found = useMemo(() => points.filter((point) => matches(point, settledText)), [points, settledText]);

  // Tests `points` and not `found`: this placeholder means there are no dealers at all, while a
  // search without matches shows `NothingFound`.
  if (points.length === 0) {
    return (
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center, styles.placeholder]}>
        <NoDealersPicture />
        <Typography size={24} fontWeight={500} textAlign="center">
          {'Здесь будут \nотображаться дилеры'}
        </Typography>
      </View>
    );
  }

  // The full list depends on the live text, so clearing the field restores it at once instead of
  // after 300 ms.
  return (
    <FlatList
      contentContainerStyle={paddingBottomGrow}
      data={searchValue ? found : points}
      // In browsers "on-drag" also closes the keyboard when new results scroll the list while the user types.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      keyExtractor={getDealerKey}
      ListEmptyComponent={NothingFound}
      renderItem={({ item }) => (
        <DealersListCard isPicker={isPicker} point={item} onClick={() => onCardClick(item)} />
      )}
    />
  );
}

const styles = StyleSheet.create({ placeholder: { gap: 20 } });
