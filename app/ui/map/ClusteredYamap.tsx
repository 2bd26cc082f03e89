import { StyleSheet, View } from 'react-native';

import { ClusteredMapView } from '@/platform/maps';
import type { ClusteredMapProps, ClusterEntry } from '@/platform/maps/types';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useThemedMapProps } from './ThemedMap';

export interface ClusteredYamapProps<Entry extends ClusterEntry> extends Omit<
  ClusteredMapProps<Entry>,
  'clusterColor'
> {
  clusterColor?: string;
  /** Lays the loading animation over the map, which stays usable. */
  isLoading?: boolean;
}

export function ClusteredYamap<Entry extends ClusterEntry>({
  isLoading = false,
  clusterColor,
  style,
  ...mapProps
}: ClusteredYamapProps<Entry>) {
  const { primary400, altBackground } = useAppTheme();
  return (
    <View style={[styles.container, { backgroundColor: altBackground }]}>
      <ClusteredMapView
        {...useThemedMapProps()}
        {...mapProps}
        clusterColor={clusterColor ?? primary400}
        style={[styles.map, style]}
      />
      {isLoading && <Empty isLoading containerStyle={StyleSheet.absoluteFill} pointerEvents="none" />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  map: { width: '100%' },
});
