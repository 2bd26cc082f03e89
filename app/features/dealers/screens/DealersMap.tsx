/*
 * Shows the dealers of the selected brand as map markers and in a bottom sheet, both fed by one
 * query. Pressing a marker or a list entry sets `chosen`, which fills the card sheet and
 * highlights the marker. A dealer requested in the route params is chosen as soon as a loaded list
 * contains it. Changing the brand changes the query and normally closes the card. Separately, the
 * map moves once to the user's own position if that is available.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { getCurrentPosition, requestLocationPermission } from '@/platform/geolocation';
import type { MapHandle } from '@/platform/maps/types';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { cannotLoad, useQueryState } from '@/services/query/useQueryState';
import { getBrandCodeFromConfig } from '@/services/utils/brands';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { BottomSheetModal } from '@/ui/map/BottomSheetModal';
import { ClusteredYamap } from '@/ui/map/ClusteredYamap';
import { MapMarker } from '@/ui/map/MapMarker';
import { useMapCard } from '@/ui/map/useMapCard';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { DealersMapBottomSheet } from '../map/DealersMapBottomSheet';
import { DealersMapListItem } from '../map/DealersMapListItem';
import { useMapBrand } from '../map/useMapBrand';
import { type DealerMapPoint, isOnMap } from '../points/DealerMapPoint';
import { findDealer, getDealerName, getDealerPointId, servesBrand } from '../points/externalDealers';
import { useExternalDealerPointsListQuery } from '../queries';

const DISTRICT_ZOOM = 13;

/** The dealers of one brand, on a map and in a list. With `backPickerToScreen` the user chooses one. */
export function DealersMapScreen() {
  const { common } = useLocale().translations;
  const { brandFilter, dealerPointId, hideHeader, isPromos } = useRouteParams('DealersMap') ?? {};
  const [brand, setBrand] = useMapBrand(brandFilter);
  // The filter object is new on each render, but query keys are compared by content, so only a
  // different brand code selects another list.
  const dealers = useExternalDealerPointsListQuery({ brand: getBrandCodeFromConfig(brand) });
  const { status } = useQueryState(dealers);
  // Dealers without usable coordinates get no marker. The list sheet receives the unfiltered
  // query, so they can still be found there.
  const placed = useMemo(() => (dealers.data ?? []).filter(({ point }) => isOnMap(point)), [dealers.data]);
  const map = useMapAtOwnPosition();
  const { listSheet, cardSheet, chosen, choose, close, handleClosed } = useMapCard<DealerMapPoint['data']>();

  // An effect event reads the current `dealerPointId` and `choose` without making them
  // dependencies. As plain dependencies they could run the effect again and reopen a card that the
  // user has closed.
  const openRequested = useEffectEvent(() => {
    const requested = findDealer(dealers.data, dealerPointId);
    if (requested) choose(requested);
  });
  // Runs on mount, when there may be no data and nothing is found, and again whenever the list
  // changes, including after a change of brand.
  useEffect(() => openRequested(), [dealers.data]);

  // Without dealers the list shows the reason, which a collapsed sheet would hide.
  const isMissing = cannotLoad(status);
  // Index 1 is the sheet's second snap point.
  useEffect(() => {
    if (isMissing) listSheet.current?.snapToIndex(1);
  }, [isMissing, listSheet]);

  // A null brand leaves the selection as it is, but the keyboard, the list and the card are still
  // closed.
  const changeBrand = (next: BrandConfigEnum | null) => {
    if (next) setBrand(next);
    Keyboard.dismiss();
    // Leave the card open: the list of this brand would open it again, but a sheet that begins to close ignores that.
    const isRequested = !!chosen && getDealerPointId(chosen) === Number(dealerPointId);
    // Example: dealer 5 was requested and serves both brands, so switching between them keeps its
    // card. Without a requested dealer, `Number(undefined)` is NaN, which equals no id, so the
    // card closes.
    if (isRequested && next && servesBrand(chosen, next)) return;
    listSheet.current?.collapse();
    close();
  };
  // A dealer without usable coordinates can be pressed in the list too. The camera then stays
  // where it is, but the card still opens.
  const showOnMap = ({ point, data }: DealerMapPoint) => {
    if (isOnMap(point)) map.current?.moveCamera(point, { zoom: DISTRICT_ZOOM, duration: 1 });
    choose(data);
  };
  // Dealers are compared by `code`, not by reference, so the highlight survives a refetch that
  // creates new objects. The chosen marker is drawn on top because its zIndex exceeds the
  // positions in `placed`: with 40 dealers those run from 0 to 39, and it gets 40.
  const renderMarker = ({ point, data }: DealerMapPoint, index: number) => {
    const isChosen = !!chosen && data.code === chosen.code;
    return (
      <MapMarker
        key={data.id}
        point={point}
        label={getDealerName(data)}
        isChosen={isChosen}
        zIndex={isChosen ? placed.length : index}
        onPress={() => choose(data)}
      />
    );
  };

  return (
    <FullScreenBackLayout
      title={isPromos ? common.dealersPromoMap : common.dealersMap}
      titleNumberOfLines={isPromos ? 2 : 1}
      isBackgroundStaticImage
      testID="DEALERS_MAP"
    >
      {!hideHeader && (
        <BrandPicker
          isNotNullable
          value={brand}
          setValue={changeBrand}
          disabled={!!brandFilter}
          containerStyle={styles.brands}
        />
      )}
      <View style={sharedLayoutStyles.flex}>
        <ClusteredYamap
          ref={map}
          entries={placed}
          isLoading={status === 'loading'}
          renderMarker={renderMarker}
          onPress={close}
        />
        <DealersMapBottomSheet
          ref={listSheet}
          dealers={dealers}
          selectedBrand={brand}
          onItemPress={showOnMap}
        />
        <BottomSheetModal ref={cardSheet} testID="DEALER_CARD" onDismiss={handleClosed}>
          {chosen && <DealersMapListItem isNotListItem item={chosen} selectedBrand={brand} />}
        </BottomSheetModal>
      </View>
    </FullScreenBackLayout>
  );
}

/** Moves the map to the user's position. Without permission or a position, the map stays where it is. */
function useMapAtOwnPosition() {
  const map = useRef<MapHandle>(null);
  // Runs once per mount. Permission must be settled before the position is read, and both take
  // time, so the map may already be gone when the camera should move; the optional call covers
  // that.
  useEffect(() => {
    const locate = async () => {
      if (!(await requestLocationPermission())) return;
      const { latitude: lat, longitude: lon } = await getCurrentPosition();
      map.current?.moveCamera({ lat, lon }, { zoom: DISTRICT_ZOOM, duration: 0 });
    };
    // A failed position request ends here. Without the catch it would be an unhandled rejection,
    // as nothing awaits `locate`.
    locate().catch(() => undefined);
  }, []);
  return map;
}

const styles = StyleSheet.create({
  brands: { paddingHorizontal: layoutPadding, paddingTop: 4, paddingBottom: 12 },
});
