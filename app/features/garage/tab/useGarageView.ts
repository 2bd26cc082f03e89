import { useState } from 'react';

import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const { GARAGE_CAROUSEL_MODE } = GeneralStorageKeysEnum;

/** How the user looks at the cars: as cards or as a list, which is remembered, and with which search. */
export function useGarageView() {
  const { activeVIN } = useZeltoTelematicsInfo();
  const [isCarousel, setIsCarousel] = useState(
    () => storage.general.getBoolean(GARAGE_CAROUSEL_MODE) ?? true,
  );
  const [search, setSearch] = useState('');
  // The list always shows the widgets of the active car, the carousel only while that car is in view.
  const [isTelematicsInfoShown, setIsTelematicsInfoShown] = useState(!!activeVIN || !isCarousel);

  const switchMode = () => {
    const toCarousel = !isCarousel;
    void trackAnalyticsEvent('press_GarageViewMode', { newMode: toCarousel ? 'carousel' : 'list' });
    storage.general.set(GARAGE_CAROUSEL_MODE, toCarousel);
    setIsCarousel(toCarousel);
    setIsTelematicsInfoShown(!toCarousel);
    if (toCarousel) setSearch('');
  };

  return { isCarousel, switchMode, search, setSearch, isTelematicsInfoShown, setIsTelematicsInfoShown };
}
