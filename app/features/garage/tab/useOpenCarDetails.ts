import { type CarImagesMap, extractCarImageOrFallback } from '@/features/cars/carImages/carImageMap';
import type { ClientCar } from '@/features/cars/ClientCar';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Does nothing for cars that are not in the dealer system. The details screen finds the car by `search`. */
export function useOpenCarDetails(car: ClientCar, images?: CarImagesMap) {
  const navigation = useAppNavigation();
  return () => {
    const { brandId, carId, vin } = car;
    if (!carId || !brandId) return;
    const imageUrl = extractCarImageOrFallback(car, images) ?? '';
    navigation.navigate('CarDetails', { brandId, carId, imageUrl, search: vin });
  };
}
