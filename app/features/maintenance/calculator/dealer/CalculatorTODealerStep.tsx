/*
 * Lets the user choose a dealer for the calculated maintenance, on a map or in a sheet with a
 * list. One query supplies the dealers with their costs to both views. A tap on a card's button
 * picks the dealer directly, while a tap on a marker opens the details screen, which hands its
 * choice back as a route result. Both ways end in `pick`, which checks that there is a price,
 * stores the id in the form and then moves to the next step.
 */
import { useCallback, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOnMap, type PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import { useDealerPointsWithCostQuery } from '@/features/dealers/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useRouteResult } from '@/navigation/useSafeNavigation';
import { getCurrentPosition } from '@/platform/geolocation';
import type { MapHandle, MapPoint } from '@/platform/maps/types';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';
import { ClusteredYamap } from '@/ui/map/ClusteredYamap';
import { DealersNavigation } from '@/ui/map/DealersNavigation';

import { DealerMarker } from './DealerMarker';
import { DealersList } from './DealersList';
import { getMaintenanceParams, useCalculatorForm } from '../calculatorForm';
import type { StepProps } from '../steps';

export function CalculatorTODealerStep({ setNextStep }: StepProps) {
  const texts = useLocale().translations.calculatorTO.dealerStep;
  const navigation = useAppNavigation();
  const showFailure = useErrorModal();
  const { change, getValues } = useCalculatorForm();
  // `getValues` reads the form without subscribing to it, so the params are those of the latest
  // render.
  const params = getMaintenanceParams(getValues());
  const { data: points, dealerCosts, queries } = useDealerPointsWithCostQuery(params);
  const state = useQueryState(...queries);
  // Dealers that can't be placed on the map are left out here but remain in the list, which gets
  // `points`.
  const placed = useMemo(() => points.filter(({ point }) => isOnMap(point)), [points]);

  const pick = (dealerPointId: number) => {
    // Stops ids that are no use: a route result that is not a number becomes NaN, and an empty one
    // becomes 0.
    if (!dealerPointId) return;
    if (!dealerCosts?.[dealerPointId]) {
      showFailure(texts.noPriceTitle, texts.noPriceText);
      return;
    }
    // The id has to be in the form before the next step opens, because that step may read it.
    change({ dealerPointId });
    whenIdle(setNextStep);
  };
  // The last argument stays false until the costs are loaded. Without them `pick` would report a
  // missing price for any dealer.
  useRouteResult('CalculatorTO', 'dealerPointId', (id) => pick(Number(id)), !!dealerCosts);

  const map = useRef<MapHandle>(null);
  const show = (point: MapPoint, zoom: number) => map.current?.moveCamera(point, { zoom, duration: 0.4 });
  // If the position can't be obtained, the camera stays where it is and no message appears.
  const showDevice = () =>
    getCurrentPosition().then(
      ({ latitude, longitude }) => show({ lat: latitude, lon: longitude }, 15),
      () => undefined,
    );

  const { brand } = params;
  // Memoised so that the map gets the same function on each render until the brand or the
  // navigation object changes.
  const renderMarker = useCallback(
    (item: PricedDealerPoint) => {
      // The details screen takes the cost as a separate parameter, so it is split from the
      // dealer's own fields.
      const { cost, ...lsDealer } = item.data;
      const openDetails = () =>
        navigation.navigate('DealerDetails', {
          type: 'ls',
          lsDealer,
          cost,
          selectedBrand: brand,
          isPicker: true,
          backPickerToScreen: 'CalculatorTO',
        });
      return <DealerMarker key={lsDealer.DealerPointId} item={item} onPress={openDetails} />;
    },
    [brand, navigation],
  );

  return (
    <>
      <View style={styles.map}>
        <ClusteredYamap
          ref={map}
          entries={placed}
          isLoading={state.status === 'loading'}
          renderMarker={renderMarker}
          testID="CALCULATOR_TO.MAP"
        />
        <DealersNavigation onLocationClick={() => void showDevice()} />
      </View>
      <DealersList
        isPicker
        points={points}
        state={state}
        onCardClick={({ data }) => pick(data.DealerPointId)}
        onTitleClick={({ point }) => isOnMap(point) && show(point, 16)}
      />
    </>
  );
}

const styles = StyleSheet.create({ map: { height: '88%' } });
