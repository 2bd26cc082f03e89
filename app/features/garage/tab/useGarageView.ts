import { useState } from 'react';

import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const { GARAGE_CAROUSEL_MODE } = GeneralStorageKeysEnum;

/** The view of the garage: carousel or list (saved on the device), and the search. */
export function useGarageView() {
  const { activeVIN } = useZeltoTelematicsInfo();
  const [isCarousel, setIsCarousel] = useState(
    () => storage.general.getBoolean(GARAGE_CAROUSEL_MODE) ?? true,
  );
  const [search, setSearch] = useState('');
  // The list always shows the widgets of the active car, the carousel only while this car is visible.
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
