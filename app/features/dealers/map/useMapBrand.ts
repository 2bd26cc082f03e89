import { useState } from 'react';

import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

/** The brand on the map: `brandFilter`, otherwise the brand of the user's cars, until the user chooses another. */
export function useMapBrand(brandFilter: BrandConfigEnum | undefined) {
  const carsBrand = useCarsMainBrandName();
  const isBrandOnMap = brandFilter === BrandConfigEnum.Arvel || brandFilter === BrandConfigEnum.Lunaro;
  const preferred = isBrandOnMap ? brandFilter : (carsBrand ?? BrandConfigEnum.Arvel);
  const [brand, setBrand] = useState(preferred);

  const [knownCarsBrand, setKnownCarsBrand] = useState(carsBrand);
  if (carsBrand !== knownCarsBrand) {
    setKnownCarsBrand(carsBrand);
    if (carsBrand) setBrand(preferred);
  }

  return [brand, setBrand] as const;
}
