import { openLink } from '../links';
import type { OpenInMapApp } from './types';

// Android lets the user choose a map app for a "geo:" URL. It cannot contain a starting point, so the route
// starts at the device.
export const openInMapApp: OpenInMapApp = ({ latitude, longitude, title }) => {
  const point = `${latitude},${longitude}`;
  const label = title ? `(${encodeURIComponent(title)})` : '';
  return openLink(`geo:${point}?q=${point}${label}`);
};
