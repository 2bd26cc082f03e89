import { openLink } from '../links';
import type { OpenInMapApp } from './types';

// Android itself asks which of the installed map apps shall open such an address. The address holds
// no start of the way: every map app begins at the device.
export const openInMapApp: OpenInMapApp = ({ latitude, longitude, title }) => {
  const point = `${latitude},${longitude}`;
  const label = title ? `(${encodeURIComponent(title)})` : '';
  return openLink(`geo:${point}?q=${point}${label}`);
};
