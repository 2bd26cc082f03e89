import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';

import { HotLine } from './HotLine';

/** Shown while the cars are loading or cannot be loaded, so that a driver with a breakdown can always call. */
export function GeneralHotLine() {
  const { carService } = useLocale().translations;
  return <HotLine phone={buildConfig.REACT_ROAD_ASSISTANCE_PHONE} caption={carService.roadsideAssistance} />;
}
