/*
 * Shows dealers in a bottom sheet and filters them by the typed text. The search block writes each
 * change to `text`, and a debounced copy feeds `searchDealers`, whose result fills the list. A
 * press hands the whole map point to the parent, while the list item gets just its `data`. If
 * nothing is left to list, `QueryView` takes over with the dealers query.
 */
import { useMemo, useState } from 'react';
import { useDebounce } from 'use-debounce';

import type { ReadableQuery } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { SnapSheetList } from '@/ui/kit/sheets/SnapSheetList';
import { BottomSheet, type BottomSheetProps } from '@/ui/map/BottomSheet';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { BottomSheetSearchBlock } from './BottomSheetSearchBlock';
import { DealersMapListItem } from './DealersMapListItem';
import type { DealerMapPoint } from '../points/DealerMapPoint';
import { searchDealers } from '../points/externalDealers';

const DEBOUNCE_MS = 500;

interface DealersMapBottomSheetProps extends BottomSheetProps {
  dealers: ReadableQuery<DealerMapPoint[]>;
  selectedBrand: BrandConfigEnum;
  onItemPress: (entry: DealerMapPoint) => void;
}

/** The list of dealers with a search. Includes dealers without coordinates. */
export function DealersMapBottomSheet({
  dealers,
  selectedBrand,
  onItemPress,
  ...sheetProps
}: DealersMapBottomSheetProps) {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const [text, setText] = useState('');
  // The field shows `text` at once, while `search` follows after a pause of 500 ms. Typing "a" and
  // then "ar" within that time filters once, for "ar".
  const [search] = useDebounce(text, DEBOUNCE_MS);
  // Until the data arrives, the search runs on an empty list. An empty `search` matches every
  // dealer, so the sheet starts with the full list.
  const found = useMemo(() => searchDealers(dealers.data ?? [], search), [dealers.data, search]);

  // `sheetProps` is spread last, so its values win over the offset, the search block and the test
  // id set here.
  return (
    <BottomSheet
      collapsedSnapOffset={50}
      initialVisibleChildren={<BottomSheetSearchBlock value={text} onChangeText={setText} />}
      testID="DEALERS_LIST"
      {...sheetProps}
    >
      <SnapSheetList
        data={found}
        contentContainerStyle={paddingBottomHorizontal}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="never"
        keyExtractor={({ data }) => String(data.id || data.name || data.marketingName)}
        renderItem={({ item, index }) => (
          <DealersMapListItem
            item={item.data}
            selectedBrand={selectedBrand}
            containerStyle={index > 0 && sharedLayoutStyles.mt12}
            onPress={() => onItemPress(item)}
          />
        )}
        ListEmptyComponent={
          <QueryView isCompact query={dealers} loading={<Empty isLoading />} empty={<NothingFound />} />
        }
      />
    </BottomSheet>
  );
}
