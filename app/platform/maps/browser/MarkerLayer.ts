import type { LngLat, Map as LibraryMap } from 'maplibre-gl';

import type { MapPoint } from '../types';
import { toLngLat } from './browserMap';

export interface MarkerPlace {
  point: MapPoint;
  /** Turns with the ground; else it stays upright. */
  isTurning: boolean;
}

/** In pixels. A sheet that has slid much further than this would place its markers inexactly. */
const LONGEST_SHIFT = 4096;

/**
 * All markers of a map on one sheet, which a pan slides as a whole. The library's own markers are each placed and
 * composited anew in every frame, and a hundred of them cost more than the ground.
 */
export class MarkerLayer {
  private readonly sheet = document.createElement('div');
  private readonly places = new Map<HTMLElement, MarkerPlace>();
  /** The spot of the ground under the sheet's corner, and the camera that the markers are laid out for. */
  private layout?: { corner: LngLat; pose: string };
  private shift = { x: 0, y: 0 };

  constructor(private readonly map: LibraryMap) {
    this.sheet.className = 'map-markers';
    // A drag that begins on a marker must not give it the focus.
    this.sheet.addEventListener('mousedown', (event) => event.preventDefault());
    map.getCanvasContainer().append(this.sheet);
    map.on('move', () => this.followCamera());
  }

  /** Gives the function that takes the marker away. */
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
    // On a tilted map the near moves faster than the far.
    const shift = layout?.pose === pose && map.getPitch() === 0 && map.project(layout.corner);
    if (shift && shift.mag() < LONGEST_SHIFT) {
      this.shift = shift;
    } else {
      this.layout = { corner: map.unproject([0, 0]), pose };
      this.shift = { x: 0, y: 0 };
      this.places.forEach((place, marker) => this.place(marker, place));
    }
    this.sheet.style.transform = `translate(${this.shift.x}px, ${this.shift.y}px)`;
  }
}
