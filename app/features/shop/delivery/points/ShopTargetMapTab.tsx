/*
 * Shows the pickup points of the draft's city on a clustered map and lets the buyer choose one.
 * Points with coordinates become markers, and the camera is fitted to them after a short delay. A
 * marker press and a press on a search result both end in `openPoint`, which opens a dialog with
 * the point's facts. Confirming there writes the point to the order draft and leads back to the
 * order screen. The measured map area goes to the search button, which grows over the map.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Keyboard, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { isOnMap } from '@/features/dealers/points/DealerMapPoint';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { MapHandle } from '@/platform/maps/types';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { ClusteredYamap } from '@/ui/map/ClusteredYamap';
import { MapMarker } from '@/ui/map/MapMarker';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCityPoints } from './cityPoints';
import { NoPoints } from './NoPoints';
import { PointFacts } from './PointFacts';
import { ShopTargetSearchButton } from './ShopTargetSearchButton';
import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import type { ShopPickupPoint } from '../../queries/deliveryQueries';
import { withPickupPoint } from '../deliveryChoices';

/** A new map does not know its size yet, so `fitPoints` must wait. */
const FIT_DELAY_MS = 500;
const TO_POINT = { zoom: 16, azimuth: 0, tilt: 0, duration: 0.4 };

export function ShopTargetMapTab() {
  const { surface } = useThemedStyles();
  const { marginBottomHorizontal } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const { returnTo } = useSafeNavigation();
  const { setInfo } = useShopOrderInfo();
  const points = useCityPoints();
  const state = useQueryState(points);
  // Points without coordinates are shown only in the lists.
  const pointsOnMap = useMemo(() => (points.data ?? []).filter(isOnMap), [points.data]);
  const map = useRef<MapHandle>(null);
  // Stays undefined until the first `onLayout`. A shared value passes the size to the search
  // button's animation without rendering this tab again.
  const mapLayout = useSharedValue<LayoutRectangle | undefined>(undefined);

  // Runs again when the list of points changes. The cleanup cancels a timer that is still waiting,
  // so a replaced list is not fitted and nothing fires after unmount. An empty list has nothing to
  // fit and sets no timer.
  useEffect(() => {
    if (pointsOnMap.length === 0) return undefined;
    const timer = setTimeout(
      () => map.current?.fitPoints(pointsOnMap.map(({ point }) => point)),
      FIT_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [pointsOnMap]);

  const openPoint = useCallback(
    (item: ShopPickupPoint) => {
      Keyboard.dismiss();
      // Search results also include points without coordinates. For them the camera stays put, but
      // the dialog still opens.
      if (isOnMap(item)) map.current?.moveCamera(item.point, TO_POINT);
      void showActionModal({
        // `returnTo` and `setInfo` reach the dialog through this closure, since their hooks run
        // here in the tab.
        render: ({ handleClose }) => (
          <PointPanel
            point={item}
            onSelect={() => {
              // The updater form works on the newest draft, not on the one from when the dialog
              // was opened.
              setInfo((current) => withPickupPoint(current, item));
              returnTo('ShopCreateOrder');
              handleClose();
            }}
          />
        ),
      });
    },
    [returnTo, setInfo, showActionModal],
  );

  const renderMarker = useCallback(
    (item: ShopPickupPoint) => (
      <MapMarker key={item.id} point={item.point} label={item.address} onPress={() => openPoint(item)} />
    ),
    [openPoint],
  );

  // The empty message checks the loaded data, not `pointsOnMap`. It stays hidden while the data is
  // undefined, and also when the city has points but none with coordinates, since the search can
  // still find those.
  return (
    <View style={styles.body} onLayout={({ nativeEvent }) => mapLayout.set(nativeEvent.layout)}>
      <ClusteredYamap ref={map} entries={pointsOnMap} renderMarker={renderMarker} />
      <QueryFailure isCompact state={state} style={[surface, styles.failure, marginBottomHorizontal]} />
      {points.data?.length === 0 && (
        <View style={[surface, styles.failure, marginBottomHorizontal]}>
          <NoPoints points={points} />
        </View>
      )}
      <ShopTargetSearchButton mapContainerDimsSharedValue={mapLayout} onListItemPress={openPoint} />
    </View>
  );
}

/** Navigation hooks fail here: the app's dialog renders this outside the navigator. */
function PointPanel({ point, onSelect }: { point: ShopPickupPoint; onSelect: () => void }) {
  const { common, contacts } = useLocale().translations;
  return (
    <View testID="TARGET_PANEL">
      <Typography accessibilityRole="header" size={18} fontWeight={600} style={sharedLayoutStyles.mb4}>
        {contacts.address}
      </Typography>
      <Typography size={18}>{point.address}</Typography>
      <PointFacts point={point} size={18} />
      <TypographicButton style={sharedLayoutStyles.mt20} onClick={onSelect}>
        {common.select}
      </TypographicButton>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, marginTop: 8, overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  failure: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
