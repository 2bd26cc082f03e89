/*
 * Groups map entries into clusters for a whole zoom level and renders those in or near the visible
 * area. Cluster positions and the area are both in the pixels of `toPixels` at that zoom, which
 * makes them comparable. A new zoom level groups everything again, whereas a pan at most repeats
 * the final filter with a new area.
 */
import type { Map } from 'maplibre-gl';
import { useMemo } from 'react';

import { spreadSharedSpots } from '../geometry';
import type { ClusteredMapProps, ClusterEntry } from '../types';
import { fromLibraryZoom, toPoint, useBrowserMap, useCameraValue } from './browserMap';
import { fitPoints } from './camera';
import { clusterEntries, toPixels } from './clusterEntries';
import { Marker, MARKER_REACH_PX } from './Marker';

/** Zoomed in enough to distinguish markers at the same address. */
const MAX_FIT_ZOOM = 17;
/** The rendered area grows in these steps, so that most frames of a pan need no re-render. */
const AREA_STEP_PX = 256;

type Area = [left: number, top: number, right: number, bottom: number];

// Rounding: MapLibre returns 12.9999 for the zoom level 13.
const readWholeZoom = (map: Map) => Math.floor(fromLibraryZoom(map.getZoom()) + 0.001);

/**
 * Joined to text because equal areas are then equal values, while two arrays with the same numbers
 * are not.
 */
function readArea(map: Map): string {
  const bounds = map.getBounds();
  const first = toPixels(toPoint(bounds.getNorthWest()), readWholeZoom(map));
  const last = toPixels(toPoint(bounds.getSouthEast()), readWholeZoom(map));
  // Rounds outwards after adding the reach of a marker. A left edge at 300 gives 236 and so 0, one
  // at 330 gives 266 and so 256.
  const before = (pixel: number) => AREA_STEP_PX * Math.floor((pixel - MARKER_REACH_PX) / AREA_STEP_PX);
  const after = (pixel: number) => AREA_STEP_PX * Math.ceil((pixel + MARKER_REACH_PX) / AREA_STEP_PX);
  return [before(first.x), before(first.y), after(last.x), after(last.y)].join();
}

type ClustersProps<Entry extends ClusterEntry> = Pick<
  ClusteredMapProps<Entry>,
  'entries' | 'clusterColor' | 'renderMarker'
>;

/**
 * `entries` and `renderMarker` should keep their identity between renders, since a new array or
 * function makes the memo below group everything again.
 */
export function Clusters<Entry extends ClusterEntry>({
  entries,
  clusterColor,
  renderMarker,
}: ClustersProps<Entry>) {
  const browserMap = useBrowserMap();
  const zoom = useCameraValue(readWholeZoom);
  const [left, top, right, bottom] = useCameraValue(readArea).split(',').map(Number) as Area;

  // Memoized for each zoom level, so that a pan only renders markers that become visible.
  const markers = useMemo(
    () =>
      clusterEntries(spreadSharedSpots(entries), zoom).map(({ point, x, y, members }) => {
        // Relies on each cluster having at least one member. A lone member is drawn by the
        // caller's `renderMarker`, without a count.
        const { entry, index } = members[0]!;
        if (members.length === 1) return { x, y, marker: renderMarker(entry, index) };
        const points = members.map((member) => member.entry.point);
        const marker = (
          <Marker
            key={`cluster ${index}`}
            point={point}
            onPress={() => fitPoints(browserMap, points, MAX_FIT_ZOOM)}
          >
            <div className="map-cluster" style={{ backgroundColor: clusterColor }}>
              {members.length}
            </div>
          </Marker>
        );
        // The pixel position is kept beside the element, so that the filter below needs no new
        // projection during a pan.
        return { x, y, marker };
      }),
    [browserMap, clusterColor, entries, renderMarker, zoom],
  );
  return markers
    .filter(({ x, y }) => x >= left && x <= right && y >= top && y <= bottom)
    .map(({ marker }) => marker);
}
