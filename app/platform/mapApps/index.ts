import { openLink } from '../links';
import type { OpenInMapApp } from './types';

// Android lets the user choose an app for a "geo:" URL. The route always starts at the device.
export const openInMapApp: OpenInMapApp = ({ latitude, longitude, title }) => {
  const point = `${latitude},${longitude}`;
  const label = title ? `(${encodeURIComponent(title)})` : '';
  return openLink(`geo:${point}?q=${point}${label}`);
};
