import type { LngLat, Map as LibraryMap } from 'maplibre-gl';

import type { MapPoint } from '../types';
import { toLngLat } from './browserMap';

export interface MarkerPlace {
  point: MapPoint;
  /** Whether the marker rotates with the map. */
  isTurning: boolean;
}

/** After a longer movement the positions of the markers become inaccurate. */
const MAX_SHIFT_PX = 4096;

/**
 * Performance: all markers are in one element, which moves as a whole during a pan. MapLibre would move each
 * of its own markers in every frame, and a hundred markers would take longer than the map itself.
 */
export class MarkerLayer {
  private readonly sheet = document.createElement('div');
  private readonly places = new Map<HTMLElement, MarkerPlace>();
  /** The map point at the top left corner, and the zoom, bearing and pitch of the current layout. */
  private layout?: { corner: LngLat; pose: string };
  private shift = { x: 0, y: 0 };

  constructor(private readonly map: LibraryMap) {
    this.sheet.className = 'map-markers';
    // A drag that starts on a marker must not move the focus to it.
    this.sheet.addEventListener('mousedown', (event) => event.preventDefault());
    map.getCanvasContainer().append(this.sheet);
    map.on('move', () => this.followCamera());
  }

  /** Returns a function that removes the marker. */
  add(marker: HTMLElement): () => void {
    this.sheet.append(marker);
    return () => {
      marker.remove();
      this.places.delete(marker);
    };
  }

  getPoint(marker: HTMLElement): MapPoint | undefined {
    return this.places.get(marker)?.point;
  }

  place(marker: HTMLElement, place: MarkerPlace): void {
    this.places.set(marker, place);
    const { x, y } = this.map.project(toLngLat(place.point));
    const angle = place.isTurning ? -this.map.getBearing() : 0;
    marker.style.transform = `translate(${x - this.shift.x}px, ${y - this.shift.y}px) rotate(${angle}deg)`;
  }

  private followCamera(): void {
    const { map, layout } = this;
    const pose = [map.getZoom(), map.getBearing(), map.getPitch()].join();
    // On a tilted map, near markers move faster than distant ones, so they cannot move as a whole.
    const shift = layout?.pose === pose && map.getPitch() === 0 && map.project(layout.corner);
    if (shift && shift.mag() < MAX_SHIFT_PX) {
      this.shift = shift;
    } else {
      this.layout = { corner: map.unproject([0, 0]), pose };
      this.shift = { x: 0, y: 0 };
      this.places.forEach((place, marker) => this.place(marker, place));
    }
    this.sheet.style.transform = `translate(${this.shift.x}px, ${this.shift.y}px)`;
  }
}
