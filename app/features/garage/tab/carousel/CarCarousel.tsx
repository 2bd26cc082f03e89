import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { CarImagesMap } from '@/features/cars/carImages/carImageMap';
import type { ClientCar } from '@/features/cars/ClientCar';
import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { getIsCarActivated } from '@/features/zelto/getIsCarActivated';
import { useZeltoTelematicsAvailabilityQuery } from '@/features/zelto/queries';
import { Carousel, type CarouselProps } from '@/ui/media/carousel/Carousel';

import { Car } from './Car';

interface CarCarouselProps extends Omit<CarouselProps<ClientCar>, 'data' | 'renderItem' | 'onChange'> {
  data: readonly ClientCar[];
  imagesMap?: CarImagesMap;
  setIsTelematicsInfoShown: (isShown: boolean) => void;
}

const getActivatedVin = (car?: ClientCar) =>
  (getIsCarActivated(car?.authorizationType) && car?.vin) || undefined;

/** When a car with telematics becomes visible, the app connects to it. */
export function CarCarousel({
  data,
  imagesMap,
  setIsTelematicsInfoShown,
  ...carouselProps
}: CarCarouselProps) {
  const { activeVIN, initializeSDK } = useZeltoTelematicsInfo();
  const { data: availability } = useZeltoTelematicsAvailabilityQuery(data.map(({ vin }) => vin ?? ''));
  const visibleIndex = useRef<number>(undefined);
  const isFocused = useIsFocused();
  const isConnectionDue = useRef(false);

  const showCar = (index: number) => {
    visibleIndex.current = index;
    const vin = getActivatedVin(data[index]);
    setIsTelematicsInfoShown(!!vin);
    // Not below another screen: its controls, like "unlock", would then reach another car.
    if (vin && isFocused) void initializeSDK(vin);
    else if (vin) isConnectionDue.current = true;
  };

  // A new list can change the visible car without a swipe.
  const checkVisibleCar = useEffectEvent((cars: readonly ClientCar[]) => {
    const index = visibleIndex.current;
    if (index === undefined) return;
    const vin = getActivatedVin(cars[index]);
    if (!vin) setIsTelematicsInfoShown(false);
    else if (vin === activeVIN) setIsTelematicsInfoShown(true);
    else showCar(index);
  });
  useEffect(() => checkVisibleCar(data), [data]);

  // Not at every return: a car that the user has just unbound is still in the list, and would be connected again.
  useEffect(() => {
    if (!isFocused || !isConnectionDue.current) return;
    isConnectionDue.current = false;
    checkVisibleCar(data);
  }, [data, isFocused]);

  return (
    <Carousel
      paginate
      disabledGesture
      withPagingMargin={false}
      keyExtractor={({ vin }) => vin}
      {...carouselProps}
      data={data}
      renderItem={({ item }) => (
        <Car car={item} imagesMap={imagesMap} zeltoTelematicsAvailability={availability?.[item.vin ?? '']} />
      )}
      onChange={showCar}
    />
  );
}
