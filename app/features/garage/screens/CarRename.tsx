import { useQueryClient } from '@tanstack/react-query';

import { renameCachedCar } from '@/features/cars/backendCarQueries';
import { useUpdateUserCarMutation } from '@/features/cars/carMutations';
import { useCarsController } from '@/features/cars/useCarsController';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';

import { CarEditForm } from '../editing/CarEditForm';
import { useCarEdit } from '../editing/useCarEdit';

export function CarRename() {
  const { myGarage } = useLocale().translations;
  const { carId, search } = useRouteParams('CarRename');
  const backendId = String(carId);
  const client = useQueryClient();
  const { currentClientCar: car, general } = useCarsController({ localId: backendId, search });
  const { mutateAsync: updateCar } = useUpdateUserCarMutation(backendId);

  const edit = useCarEdit({
    vin: car?.vin,
    change: async (text) => {
      const name = text.trim();
      await updateCar({ name });
      renameCachedCar(client, backendId, name);
      return { title: myGarage.successfulChangeCarName };
    },
  });

  return (
    <CarEditForm
      title={myGarage.carRenaming}
      prompt={myGarage.enterNewCarName}
      currentText={car?.mainInfo?.name}
      rules={requiredValidationRule}
      field={{ label: myGarage.name, returnKeyType: 'next', testID: 'CAR_NAME_INPUT' }}
      isLoading={general.areCarsLoading}
      edit={edit}
    />
  );
}
