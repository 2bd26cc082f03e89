import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { requestLocationPermission } from '@/platform/geolocation';
import { useLocale } from '@/services/locale/useLocale';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { BottomSheetModal } from '@/ui/map/BottomSheetModal';
import { MapFrame } from '@/ui/map/MapFrame';
import { MapMarker } from '@/ui/map/MapMarker';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { useMapCard } from '@/ui/map/useMapCard';

import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { getPointFromFeature } from '../location/getPointFromFeature';
import { type CarPosition, getZeltoTelematicsLocationQueryKey } from '../location/queries';
import { getIdFromFeature, getNameFromFeature, type Place } from '../map/places';
import { usePlaceSearch } from '../map/search/usePlaceSearch';
import { centerOnDevice, useMapCamera } from '../map/useMapCamera';
import { useSentPlaces } from '../map/useSentPlaces';
import { ZeltoTelematicsMapActions } from '../map/ZeltoTelematicsMapActions';
import { ZeltoTelematicsMapBottomSheet } from '../map/ZeltoTelematicsMapBottomSheet';
import { ZeltoTelematicsMapCarMarker } from '../map/ZeltoTelematicsMapCarMarker';
import { ZeltoTelematicsMapDetails } from '../map/ZeltoTelematicsMapDetails';

export function ZeltoTelematicsMap() {
  const { myGarage } = useLocale().translations;
  const { pointOn } = useRouteParams('ZeltoTelematicsMap') ?? {};
  const { activeVIN } = useZeltoTelematicsInfo();
  const lastPosition = useQueryClient().getQueryData<CarPosition | null>(
    getZeltoTelematicsLocationQueryKey(activeVIN),
  );
  const [isCarLocationAvailable, setIsCarLocationAvailable] = useState(!!lastPosition);

  const { map, centerMap } = useMapCamera();
  const search = usePlaceSearch(map);
  const { sentPlaces, addToHistory, clearHistory } = useSentPlaces();
  const places = search.hasQuery ? search.found : sentPlaces;
  const { listSheet, cardSheet, chosen, choose, close, handleClosed } = useMapCard<Place>();

  const start = useEffectEvent(async () => {
    if (pointOn === 'car' && lastPosition) centerMap(lastPosition.point);
    if ((await requestLocationPermission()) && pointOn !== 'car') await centerOnDevice(centerMap);
  });
  useEffect(() => void start(), []);

  const renderMarker = (place: Place, index: number) => {
    const isChosen = !!chosen && getIdFromFeature(chosen) === getIdFromFeature(place);
    return (
      <MapMarker
        key={getIdFromFeature(place) || index}
        isChosen={isChosen}
        label={getNameFromFeature(place)}
        point={getPointFromFeature(place)}
        zIndex={isChosen ? places.length : index}
        onPress={() => choose(place)}
      />
    );
  };

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      renderTopBar={<HeaderWithBackButton text={myGarage.location.map} />}
      testID="ZELTO_MAP"
    >
      <MapFrame>
        <ThemedMap
          ref={map}
          testID="ZELTO_MAP.MAP"
          onCameraMoveEnd={search.handleCameraMoveEnd}
          onPress={close}
        >
          {places.map(renderMarker)}
          <ZeltoTelematicsMapCarMarker isCarLocationAvailable={isCarLocationAvailable} />
        </ThemedMap>
        <ZeltoTelematicsMapActions
          centerMap={centerMap}
          isUpdateRegionShown={search.isRegionLeft}
          setIsCarLocationAvailable={setIsCarLocationAvailable}
          updateVisibleRegion={search.updateVisibleRegion}
        />
        <ZeltoTelematicsMapBottomSheet
          ref={listSheet}
          addToHistory={addToHistory}
          clearHistory={clearHistory}
          failure={search.failure}
          hasQuery={search.hasQuery}
          isCarLocationAvailable={isCarLocationAvailable}
          items={places}
          retry={search.retry}
          search={search.search}
          status={search.status}
        />
        <BottomSheetModal ref={cardSheet} testID="ZELTO_MAP.DETAILS" onDismiss={handleClosed}>
          <ZeltoTelematicsMapDetails addToHistory={addToHistory} feature={chosen} />
        </BottomSheetModal>
      </MapFrame>
    </FullScreenBackLayout>
  );
}
