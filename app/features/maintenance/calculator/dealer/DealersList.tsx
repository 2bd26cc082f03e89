import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NothingFound } from '@/features/dealers/NothingFound';
import type { PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import type { QueryState } from '@/services/query/useQueryState';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { SnapSheet } from '@/ui/kit/sheets/SnapSheet';
import { SnapSheetList } from '@/ui/kit/sheets/SnapSheetList';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DealersListCard, getDealerKey } from './DealersListCard';
import { DealersListHeader } from './DealersListHeader';
import { DealersListSearch } from './DealersListSearch';

interface DealersListProps {
  points: readonly PricedDealerPoint[];
  /** Of the queries behind `points`. */
  state: QueryState;
  isPicker?: boolean;
  onCardClick: (point: PricedDealerPoint) => void;
  onTitleClick: (point: PricedDealerPoint) => void;
}

function NoPoints({ status, failure, retry }: QueryState) {
  if (status === 'loading')
    return <ActivityIndicator size={64} colorVariant="primary400" style={styles.spinner} />;
  if (status === 'ready') return <NothingFound />;
  return <LoadFailure failure={failure} onRetry={status === 'failed' ? retry : undefined} />;
}

/** A sheet over the map, and in its place a view for the search once the field has got the focus. */
export function DealersList({
  points,
  state,
  isPicker = false,
  onCardClick,
  onTitleClick,
}: DealersListProps) {
  const { commonBackground } = useThemedStyles();
  const { paddingBottomGrow } = useSafeAreaStyles();
  const sheet = useRef<SnapSheetHandle>(null);
  const [isSearchView, setIsSearchView] = useState(false);
  const [searchValue, setSearchValue] = useState('');
  const field = { searchValue, setSearchValue };

  // The list tells why the map is bare, and collapsed it would hide that.
  const isMissing = points.length === 0 && state.status !== 'loading';
  useEffect(() => {
    if (isMissing) sheet.current?.expand();
  }, [isMissing]);

  if (isSearchView) {
    const cancel = () => {
      setSearchValue('');
      setIsSearchView(false);
    };
    return (
      <View style={[StyleSheet.absoluteFill, commonBackground]}>
        <DealersListHeader {...field} onCancel={cancel} />
        <DealersListSearch
          isPicker={isPicker}
          points={points}
          searchValue={searchValue}
          onCardClick={onCardClick}
        />
      </View>
    );
  }

  return (
    <SnapSheet
      ref={sheet}
      index={isMissing ? 1 : 0}
      snapPoints={['15%', '100%']}
      testID="CALCULATOR_TO.DEALERS"
    >
      <DealersListHeader {...field} onSearch={() => setIsSearchView(true)} />
      <SnapSheetList
        contentContainerStyle={paddingBottomGrow}
        data={points}
        keyExtractor={getDealerKey}
        ListEmptyComponent={<NoPoints {...state} />}
        renderItem={({ item }) => (
          <DealersListCard
            isPicker={isPicker}
            point={item}
            onClick={() => onCardClick(item)}
            onTitleClick={() => {
              sheet.current?.collapse();
              onTitleClick(item);
            }}
          />
        )}
      />
    </SnapSheet>
  );
}

const styles = StyleSheet.create({ spinner: { marginTop: '25%' } });
