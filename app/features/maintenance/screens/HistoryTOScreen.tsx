/*
 * Shows a maintenance timeline in one of two modes. With a car id and a signed-in user, the car's
 * regulation set is combined with its service book entries and purchase date. Otherwise the user
 * picks a set from a row of pills, and its regulations are shown without entries. Both modes end
 * in `HistoryTORegulationsContent`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useCarsController } from '@/features/cars/useCarsController';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  useCarMaintenancesQuery,
  useMaintenanceRegulationSetQuery,
  useMaintenanceRegulationsListQuery,
} from '../regulationQueries';
import { getPurchaseDate } from '../serviceBook';
import { HistoryTORegulationsContent } from '../timeline/HistoryTORegulationsContent';

const fillsScreen = [sharedLayoutStyles.flex, sharedLayoutStyles.paddingHorizontal];
const loading = <Empty isLoading containerStyle={fillsScreen} />;

/** Shows the maintenance plan of a car. Without a car, the user can choose any plan. */
export function HistoryTOScreen() {
  const { historyTO } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const carId = useRouteParams('HistoryTO')?.backendCarId;
  // A link can contain a car id although the user is a guest and has no cars.
  const { isAuth } = useAuth();

  // The key remounts the timeline for another car, so no local state is carried over from the
  // previous one. The route id is turned into a string because the query hooks expect one.
  return (
    <FullScreenBackLayout
      useScrollView
      testID="TIMELINE"
      renderTopBar={<HeaderWithBackButton text={historyTO.title} />}
      contentContainerStyle={paddingBottom}
    >
      {carId && isAuth ? <CarTimeline key={carId} carId={String(carId)} /> : <SetBrowser />}
    </FullScreenBackLayout>
  );
}

function CarTimeline({ carId }: { carId: string }) {
  const { common } = useLocale().translations;
  const { currentClientCar: car, general } = useCarsController({
    includeTelematicsCars: false,
    localId: carId,
  });
  // Only the car id is given, so the backend decides which set applies.
  const setQuery = useMaintenanceRegulationSetQuery(carId);
  const entriesQuery = useCarMaintenancesQuery(carId);
  // Stands in until the entries have loaded, so that `isEmpty` can count them.
  const entries = entriesQuery.data ?? [];

  // Regulations and entries are counted together: a car with 0 regulations and 2 entries still
  // gets its timeline. The inner check waits for the car, because the purchase date comes from it.
  // Once the car is known, a reload of the cars does not hide the timeline, and if loading ends
  // without a car, the timeline is shown anyway.
  return (
    <QueryView
      query={setQuery}
      needs={[entriesQuery]}
      loading={loading}
      empty={<Empty text={common.nothingFound} containerStyle={fillsScreen} />}
      isEmpty={({ regulations }) => regulations.length + entries.length === 0}
    >
      {({ regulations, guarantee }) =>
        !car && general.areCarsLoading ? (
          loading
        ) : (
          <HistoryTORegulationsContent
            carId={carId}
            regulations={regulations}
            entries={entries}
            dateOfPurchase={getPurchaseDate(car)}
            hasGuarantee={!!guarantee}
          />
        )
      }
    </QueryView>
  );
}

function SetBrowser() {
  const { common, historyTO } = useLocale().translations;
  // An empty id means that nothing is chosen yet. It also keeps the set query below disabled,
  // since that needs a car id or a set id.
  const [setId, pickSet] = useState('');
  const setsQuery = useMaintenanceRegulationsListQuery();
  const setQuery = useMaintenanceRegulationSetQuery('', setId);
  const nothing = <Empty text={common.nothingFound} containerStyle={fillsScreen} />;

  // The outer view waits for the list of sets, the inner one for the chosen set, so the pills stay
  // visible while a set loads. The key gives each choice a fresh inner view. Before the first
  // choice the empty state asks the user to pick a set; after it, the same state means that the
  // set has no regulations.
  return (
    <QueryView query={setsQuery} loading={loading} empty={nothing}>
      {(sets) => (
        <>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={sharedLayoutStyles.flexGrow0}
            contentContainerStyle={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap8]}
          >
            {sets.map(({ id, name }) => (
              <SetPill key={id} name={name} isChosen={id === setId} onPress={() => pickSet(id)} />
            ))}
          </ScrollView>
          <QueryView
            key={setId}
            query={setQuery}
            loading={loading}
            isEmpty={({ regulations }) => regulations.length === 0}
            empty={
              setId ? nothing : <Empty text={historyTO.pickMaintenanceSet} containerStyle={fillsScreen} />
            }
          >
            {({ regulations }) => (
              <HistoryTORegulationsContent regulations={regulations} entries={[]} hasGuarantee={false} />
            )}
          </QueryView>
        </>
      )}
    </QueryView>
  );
}

/**
 * Keeps no state of its own: the chosen id lives in `SetBrowser`, so at most one set is marked.
 * `aria-selected` tells screen readers what the colours show.
 */
function SetPill({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  const { primary400BG, secondary200BG } = useThemedStyles();
  return (
    <StyledTouchableOpacity
      aria-selected={isChosen}
      style={[styles.pill, isChosen ? primary400BG : secondary200BG]}
      onPress={onPress}
    >
      <Typography colorVariant={isChosen ? 'white' : 'PrimaryText'}>{name}</Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ pill: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 16 } });
