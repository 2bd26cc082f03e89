import type { ImageSourcePropType } from 'react-native';

type MarkerImages = Record<'marker' | 'pin', ImageSourcePropType>;

export const arvelMarkerImages: MarkerImages = {
  marker: require('@/assets/images/map/map-marker-arvel-28.png'),
  pin: require('@/assets/images/map/pin-arvel-30.png'),
};

export const lunaroMarkerImages: MarkerImages = {
  marker: require('@/assets/images/map/map-marker-lunaro-28.png'),
  pin: require('@/assets/images/map/pin-lunaro-30.png'),
};

/** Points north; the marker rotates it. */
export const arrowMarkerImage: ImageSourcePropType = require('@/assets/images/map/location-arrow-marker-24.png');
