import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import type { MapHandle } from '@/platform/maps/types';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { zavozSharedStyles } from '../frame/zavozSharedStyles';
import { ZavozTelematicsCard } from '../frame/ZavozTelematicsCard';
import { useTelematicsLocationQuery } from '../queries';
import { SpeedText } from './SpeedText';
import { ZavozTelematicsMap } from './ZavozTelematicsMap';
import { ZavozTelematicsMapMarker } from './ZavozTelematicsMapMarker';

export function ZavozTelematicsMapSection({ unitId }: { unitId: string }) {
  const { location, remoteControl } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const { vin } = useRouteParams('ZavozTelematicsRemoteControl');
  const { isLight } = useAppTheme();
  const { secondary300BC } = useThemedStyles();
  const map = useRef<MapHandle>(null);

  return (
    <View style={styles.row}>
      <View
        style={[
          sharedLayoutStyles.flex,
          zavozSharedStyles.card,
          isLight && [styles.outlined, secondary300BC],
        ]}
      >
        <ZavozTelematicsMap ref={map} isZavoz isDisabled>
          <ZavozTelematicsMapMarker mapRef={map} unitId={unitId} centerOnLocationChange />
        </ZavozTelematicsMap>
        {/* Covers the map instead of wrapping it, so that the map never receives the touches. */}
        <StyledTouchableOpacity
          testID="ZAVOZ_MAP_CARD"
          accessibilityLabel={location.title}
          style={StyleSheet.absoluteFill}
          onPress={() => navigation.navigate('ZavozTelematicsLocation', { vin })}
        />
        <ZavozTelematicsShortLocationInfo unitId={unitId} />
      </View>
      <StyledTouchableOpacity
        style={styles.trips}
        onPress={() => navigation.navigate('ZavozHistoryTripsList', { unitId, vin })}
      >
        <ZavozTelematicsCard icon={IconEnum.Map24} title={remoteControl.tripsPlan} />
      </StyledTouchableOpacity>
    </View>
  );
}

function ZavozTelematicsShortLocationInfo({ unitId }: { unitId: string }) {
  const { commonBackground } = useThemedStyles();
  const speedKm = useTelematicsLocationQuery(unitId).data?.speedKm;
  if (speedKm === undefined) return null;
  return (
    <View style={[styles.speed, commonBackground]}>
      <SpeedText speedKm={speedKm} textAlign="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, height: 200, marginTop: 8 },
  outlined: { borderWidth: 1 },
  trips: { width: 110 },
  speed: {
    position: 'absolute',
    left: layoutPadding,
    right: layoutPadding,
    bottom: 16,
    paddingVertical: 8,
    paddingHorizontal: 5,
    borderRadius: 16,
    opacity: 0.9,
    pointerEvents: 'none',
  },
});
