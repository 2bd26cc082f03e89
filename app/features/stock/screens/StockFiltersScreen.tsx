/*
 * Edits the stock filters of one model. The stored filters are kept per model id in
 * `useStockFilters`; the screen copies them into local state, lets the filter groups change the
 * copy and writes it back on save. After that it either closes or replaces itself with a new list.
 * Leaving without saving drops the copy.
 */
import { useState } from 'react';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsAVNEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { KeyboardAwareScrollView } from '@/ui/kit/keyboard/KeyboardAwareScrollView';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { FilterGroup } from '../filters/FilterGroup';
import type { StockFilterValues } from '../filters/stockFilter';
import { useStockFilters } from '../filters/useStockFilters';
import { useAggregateVehicleFiltersQuery } from '../queries/listQueries';

/** Only offers values that the model's cars have. Changes apply when the user taps the button. */
export function StockFiltersScreen() {
  const { carStock, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const { close } = useSafeNavigation();
  // `filterKey` and the fixed `filters` are taken out, so `listParams` can open a list that isn't
  // tied to them.
  const { filterKey: _, filters: readyFilters, ...listParams } = useRouteParams('StockFilters');
  const { filters, addOrUpdateFilter } = useStockFilters();
  const groups = useAggregateVehicleFiltersQuery(listParams.modelId);
  const stored = filters?.[listParams.modelId];
  // The stored filters are read only as the initial value, so later changes in the store don't
  // overwrite what the user is editing.
  const [values, setValues] = useState<StockFilterValues>(stored ?? {});

  const apply = () => {
    // Stops a second tap while the screen is already being left, which would otherwise save, track
    // and navigate twice.
    if (!navigation.isFocused()) return;
    void trackAnalyticsEvent(AnalyticsAVNEnum.ApplyFilters);
    // Saved before navigating, so the list that appears next can already use the new values.
    addOrUpdateFilter(listParams.modelId, values);
    // The previous screen was opened with fixed `filters` and ignores the new ones, so open a new list.
    if (readyFilters) navigation.replace('StockListCars', listParams);
    else close();
  };

  // Clearing is offered when something is stored for this model, not when the unsaved copy has
  // changed. Changes are merged by key over the latest state: `{ a: 1, b: 2 }` with the change `{
  // b: 3 }` becomes `{ a: 1, b: 3 }`, so groups don't erase each other's values.
  return (
    <FullScreenBackLayout
      testID="STOCK_FILTERS"
      renderTopBar={<TopBar title={carStock.filters.title}>{!!stored && <ClearFilterBlock />}</TopBar>}
    >
      <KeyboardAwareScrollView
        style={sharedLayoutStyles.flex}
        contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}
      >
        <QueryView query={groups} loading={listStateLoader}>
          {(list) =>
            list.map((group) => (
              <FilterGroup
                key={group.filterKey}
                group={group}
                values={values}
                onChange={(changes) => setValues((all) => ({ ...all, ...changes }))}
              />
            ))
          }
        </QueryView>
      </KeyboardAwareScrollView>
      <ButtonWithSafeArea
        style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt8]}
        onClick={apply}
      >
        {common.save}
      </ButtonWithSafeArea>
    </FullScreenBackLayout>
  );
}

/** In Russian in both languages. */
const CLEAR = 'Очистить';

/**
 * Acts on the stored filters and not on the copy in `StockFiltersScreen`. The screen has to close
 * as well, because its fields would go on showing the old values.
 */
function ClearFilterBlock() {
  const { clearFilters } = useStockFilters();
  const { close } = useSafeNavigation();
  const clear = () => {
    // Comes first because the parent renders this block only while filters are stored, so clearing
    // them can remove it.
    close();
    clearFilters();
  };
  return (
    <StyledTouchableOpacity hitSlop={UXTapZone} onPress={clear}>
      <Typography size={14} colorVariant="primary400">
        {CLEAR}
      </Typography>
    </StyledTouchableOpacity>
  );
}
