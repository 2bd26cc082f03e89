/*
 * Shows the dealers with their prices in a sheet that snaps to two heights, and switches to a
 * search view on demand. The search text and the flag for the current view are held here, above
 * both views, so text survives the switch from one header to the other. Taps on cards are passed
 * up to the parent, which decides what a choice means. When there is nothing to list, the sheet
 * opens fully and explains why.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import type { QueryState } from '@/services/query/useQueryState';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { SnapSheet } from '@/ui/kit/sheets/SnapSheet';
import { SnapSheetList } from '@/ui/kit/sheets/SnapSheetList';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DealersListCard, getDealerKey } from './DealersListCard';
import { DealersListHeader } from './DealersListHeader';
import { DealersListSearch } from './DealersListSearch';

interface DealersListProps {
  points: readonly PricedDealerPoint[];
  /** State of the queries that load `points`. */
  state: QueryState;
  isPicker?: boolean;
  onCardClick: (point: PricedDealerPoint) => void;
  onTitleClick: (point: PricedDealerPoint) => void;
}

/**
 * The three cases are still loading, loaded but empty, and failed. The order matters: whatever is
 * neither loading nor ready is treated as a failure.
 */
function NoPoints(state: QueryState) {
  if (state.status === 'loading')
    return <ActivityIndicator size={64} colorVariant="primary400" style={styles.spinner} />;
  if (state.status === 'ready') return <NothingFound />;
  return <QueryFailure state={state} />;
}

/** A sheet over the map. When the search field gets the focus, a full-screen search replaces it. */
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
  // The same pair goes to the header of either view.
  const field = { searchValue, setSearchValue };

  // Without points the list shows the reason, which a collapsed sheet would hide.
  const isMissing = points.length === 0 && state.status !== 'loading';
  // Runs when `isMissing` changes, so a user who collapses the sheet afterwards is not overruled
  // on each render. In the search view there is no sheet and the ref is empty, hence the optional
  // call.
  useEffect(() => {
    if (isMissing) sheet.current?.expand();
  }, [isMissing]);

  if (isSearchView) {
    // The text is cleared too, otherwise the field in the sheet would show a filter that the
    // sheet's list does not apply.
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

  // The sheet is mounted again after a search, so its starting index has to be worked out anew: 1
  // is the full height, 0 is the 15% strip.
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
              // Collapsed first, because the expanded sheet would cover the map that the parent
              // moves to this dealer.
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
