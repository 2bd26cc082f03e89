import type { ClientCar } from '@/features/cars/ClientCar';
import { useCarsWarrantyData } from '@/features/maintenance/warranty/useCarsWarrantyData';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ListMenu, type ListMenuItem } from '@/ui/kit/cards/ListMenu';
import { PageLoader } from '@/ui/media/uploads/PageLoader';
import { IconEnum } from '@/ui/theme/icons';

import { useServiceBook } from './useServiceBook';

interface CarMenuProps {
  carId: number;
  clientCar?: ClientCar;
  modelName?: string | null;
}

export function CarMenu({ carId, clientCar, modelName }: CarMenuProps) {
  const { arvel, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { search } = useRouteParams('CarDetails');
  const backendId = clientCar?.mainInfo?.id;
  const warranty = useCarsWarrantyData(backendId);
  const { openServiceBook, isDownloading } = useServiceBook(carId, clientCar, modelName);

  const items: ListMenuItem[] = [
    {
      title: myGarage.guide,
      icon: IconEnum.Desk,
      onPress: () => navigation.navigate('ManualModelPicker', { modelId: clientCar?.familyId }),
    },
    { title: myGarage.serviceBook, icon: IconEnum.OpenBook, onPress: openServiceBook },
    {
      title: myGarage.guarantee,
      icon: IconEnum.GuaranteeBook,
      onPress: () => warranty && navigation.navigate('HistoryTOGuarantee', warranty),
    },
    {
      title: myGarage.serviceHistory,
      icon: IconEnum.Time,
      onPress: () => navigation.navigate('ServiceHistory', { carId, search }),
    },
    {
      title: myGarage.carDocs,
      icon: IconEnum.Document2,
      onPress: () => backendId && navigation.navigate('Documents', { carId: backendId }),
    },
    {
      title: arvel.askQuestionArvel,
      icon: IconEnum.Question,
      onPress: () => navigation.navigate('AskQuestion', { vin: clientCar?.vin }),
    },
  ];

  return (
    <>
      {isDownloading && <PageLoader />}
      <ListMenu items={items} />
    </>
  );
}
