/*
 * Opens a car route on openstreetmap.org by way of `openLink`.
 */
import { openLink } from '../links';
import type { OpenInMapApp } from './types';

export const openInMapApp: OpenInMapApp = ({ latitude, longitude, start }) => {
  // Without a start, the route begins with the semicolon, as in ";52.5,13.4".
  const from = start ? `${start.latitude},${start.longitude}` : '';
  const route = encodeURIComponent(`${from};${latitude},${longitude}`);
  return openLink(`https://www.openstreetmap.org/directions?engine=fossgis_osrm_car&route=${route}`);
};
