import { StyleSheet } from 'react-native';

import { ClusteredMapView } from '@/platform/maps';
import type { ClusteredMapProps, ClusterEntry } from '@/platform/maps/types';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { MapFrame } from './MapFrame';
import { useThemedMapProps } from './ThemedMap';

export interface ClusteredYamapProps<Entry extends ClusterEntry> extends Omit<
  ClusteredMapProps<Entry>,
  'clusterColor'
> {
  clusterColor?: string;
  /** Shows a loading animation over the map, which stays usable. */
  isLoading?: boolean;
}

export function ClusteredYamap<Entry extends ClusterEntry>({
  isLoading = false,
  clusterColor,
  style,
  ...mapProps
}: ClusteredYamapProps<Entry>) {
  const { primary400 } = useAppTheme();
  return (
    <MapFrame>
      <ClusteredMapView
        {...useThemedMapProps()}
        {...mapProps}
        clusterColor={clusterColor ?? primary400}
        style={[styles.map, style]}
      />
      {isLoading && <Empty isLoading containerStyle={StyleSheet.absoluteFill} pointerEvents="none" />}
    </MapFrame>
  );
}

const styles = StyleSheet.create({ map: { width: '100%' } });
