/*
 * Builds the sheet below the map, with a search field, quick actions and a list that shows either
 * search results or the places sent before. The parent owns the query, the items and the history,
 * while this component holds the field and whether the sheet is raised. Typed text goes through
 * `useSearchField` to `search`, and the results come back as `items`. Raising the sheet without a
 * query reveals the history.
 */
import { memo, type Ref, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import { BottomSheetSearchBlock } from '@/features/dealers/map/BottomSheetSearchBlock';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import type { QueryStatus } from '@/services/query/useQueryState';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { SnapSheetList } from '@/ui/kit/sheets/SnapSheetList';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';
import { BottomSheet } from '@/ui/map/BottomSheet';
import { IconEnum } from '@/ui/theme/icons';

import { getIdFromFeature, type Place } from './places';
import { useSearchField } from './search/useSearchField';
import { ZeltoTelematicsMapQuickSearch } from './search/ZeltoTelematicsMapQuickSearch';
import { ZeltoTelematicsMapListItem } from './ZeltoTelematicsMapListItem';
import { ZeltoTelematicsMapQuickActions } from './ZeltoTelematicsMapQuickActions';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** Debounced to avoid flicker: the sheet's position changes its first block, and that the snap points. */
const RAISED_DEBOUNCE_MS = 500;

interface ZeltoTelematicsMapBottomSheetProps {
  ref: Ref<SnapSheetHandle>;
  /** The search results while there is a query, else the places sent before. */
  items: readonly Place[];
  /**
   * Decides whether `items` are treated as results or as history, so it has to change together
   * with them. The text in the field isn't used for this, as it can be ahead of the parent's
   * query.
   */
  hasQuery: boolean;
  status: QueryStatus;
  /**
   * Without a value here, a failed or offline status is shown with no retry button.
   */
  failure: unknown;
  retry: () => void;
  /** Searches in the visible area of the map. An empty text ends the search. */
  search: (text: string) => void;
  addToHistory: (place: Place) => void;
  clearHistory: () => void;
  /**
   * Passed on unchanged to the quick actions; undefined means that it isn't known yet.
   */
  isCarLocationAvailable: boolean | undefined;
}

/**
 * Clears the history first and then reports it for the active car without waiting, so the list
 * doesn't depend on the report.
 */
function HistoryHeader({ onClear }: { onClear: () => void }) {
  const { common, telematics } = useLocale().translations;
  const { activeVIN } = useZeltoTelematicsInfo();
  const clear = () => {
    onClear();
    void logZAVEventToTSP(activeVIN, ZeltoCommandCodeEnum.SearchHistoryClear);
  };
  return (
    <View style={sharedLayoutStyles.rowCenterBetween}>
      <Typography accessibilityRole="header" fontWeight={600} colorVariant="SecondaryText">
        {telematics.location.searchHistory}
      </Typography>
      <StyledTouchableOpacity
        accessibilityLabel={common.deleteAll}
        activeOpacity={0.3}
        hitSlop={UXTapZone}
        onPress={clear}
      >
        <Typography icon={IconEnum.Trash} size={24} colorVariant="secondary500" />
      </StyledTouchableOpacity>
    </View>
  );
}

/**
 * `memo` compares the props shallowly, so it saves renders only if the parent keeps the callbacks
 * and `items` identical between its own renders.
 */
export const ZeltoTelematicsMapBottomSheet = memo(function ZeltoTelematicsMapBottomSheet({
  ref,
  items,
  hasQuery,
  status,
  failure,
  retry,
  search,
  addToHistory,
  clearHistory,
  isCarLocationAvailable,
}: ZeltoTelematicsMapBottomSheetProps) {
  const { common, telematics } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // Typing uses `field.type`, while the clear button and a chosen quick search use
  // `field.searchNow`.
  const field = useSearchField(search);
  const [isRaised, setIsRaised] = useState(false);
  // With `leading`, the first change applies at once and later ones wait for 500 ms of quiet.
  // Indexes 1, 0, 1 in quick succession raise the sheet immediately, skip the 0 and end raised.
  // Index 0 is the lowest position and doesn't count as raised.
  const followSheet = useDebouncedCallback((index: number) => setIsRaised(index > 0), RAISED_DEBOUNCE_MS, {
    leading: true,
  });

  // A query shows the list even in the lowest position. The quick actions are hidden by the same
  // flag rather than unmounted, and the quick searches take their place.
  const isListShown = hasQuery || isRaised;
  const isHistory = !hasQuery;
  const isLoading = status === 'loading';
  // Used by the list only when `items` is empty, so items that are already there stay visible
  // during loading or after a failure. A failure comes before the empty state, otherwise an
  // offline search would claim that nothing was found.
  const nothing =
    status === 'failed' || status === 'offline' ? (
      <LoadFailure isCompact failure={failure} onRetry={failure ? retry : undefined} />
    ) : (
      <Empty
        containerStyle={sharedLayoutStyles.mv32}
        icon={isHistory ? IconEnum.Time : IconEnum.Sadface}
        isLoading={isLoading}
        text={isHistory ? telematics.location.emptyHistory : common.nothingFound}
        textColorVariant="SecondaryText"
      />
    );

  return (
    <BottomSheet
      ref={ref}
      initialVisibleChildren={
        <>
          <BottomSheetSearchBlock
            clearValue={() => field.searchNow('')}
            isLoading={isLoading}
            placeholder={telematics.location.searchPlaceholder}
            value={field.text}
            onChange={field.type}
          />
          <ZeltoTelematicsMapQuickActions
            isCarLocationAvailable={isCarLocationAvailable}
            isHidden={isListShown}
          />
          {isListShown && <ZeltoTelematicsMapQuickSearch onChoose={field.searchNow} />}
        </>
      }
      testID="ZELTO_MAP.SHEET"
      onChange={followSheet}
    >
      {isListShown && (
        <SnapSheetList
          contentContainerStyle={[paddingBottomHorizontal, styles.list]}
          data={items}
          keyExtractor={(place, index) => getIdFromFeature(place) || String(index)}
          // Browsers: every scroll event would close the keyboard, even one caused by new results while typing.
          keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
          ListEmptyComponent={nothing}
          ListHeaderComponent={isHistory ? <HistoryHeader onClear={clearHistory} /> : null}
          renderItem={({ item }) => (
            <ZeltoTelematicsMapListItem addToHistory={addToHistory} feature={item} isHistory={isHistory} />
          )}
        />
      )}
    </BottomSheet>
  );
});

const styles = StyleSheet.create({ list: { paddingTop: 8, gap: 8 } });
