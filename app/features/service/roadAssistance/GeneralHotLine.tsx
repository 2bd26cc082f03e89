import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';

import { HotLine } from './HotLine';

/** For drivers with a breakdown whose cars are still loading or cannot be loaded. */
export function GeneralHotLine() {
  const { carService } = useLocale().translations;
  return <HotLine phone={buildConfig.REACT_ROAD_ASSISTANCE_PHONE} caption={carService.roadsideAssistance} />;
}
