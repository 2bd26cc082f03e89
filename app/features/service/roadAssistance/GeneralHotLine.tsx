import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';

import { HotLine } from './HotLine';

/** For a stranded driver whose car is not known yet, or cannot be loaded. */
export function GeneralHotLine() {
  const { carService } = useLocale().translations;
  return <HotLine phone={buildConfig.REACT_ROAD_ASSISTANCE_PHONE} caption={carService.roadsideAssistance} />;
}
