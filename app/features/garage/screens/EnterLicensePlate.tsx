import { useEditCarMutation } from '@/features/cars/carMutations';
import { getGarageCarsQueryKey, useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import { getLsCarsQueryKey } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { licensePlatePattern, licensePlateValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useLicencePlateField } from '@/services/utils/inputs';

import { CarEditForm } from '../editing/CarEditForm';
import { useCarEdit } from '../editing/useCarEdit';

export function EnterLicensePlate() {
  const { about, myGarage } = useLocale().translations;
  const { carId, search } = useRouteParams('EnterLicensePlate');
  const { currentClientCar: car, general } = useCarsController({ id: carId, search });
  const login = useLSClientInfoQuery().data?.Login;
  const { mutateAsync: editCar } = useEditCarMutation(Number(carId));
  const plateField = useLicencePlateField();

  const edit = useCarEdit({
    vin: car?.vin,
    refreshes: [getLsCarsQueryKey(login), getGarageCarsQueryKey()],
    change: async (licPlate) => {
      const { UserInfo, ErrorInfo } = await editCar({ licPlate });
      return UserInfo ? { title: UserInfo } : { variant: 'error', title: ErrorInfo || about.errorRequest };
    },
  });
  const plate = car?.licensePlate ?? '';

  return (
    <CarEditForm
      title={myGarage.changeLP}
      prompt={myGarage.enterNewCarLP}
      currentText={licensePlatePattern.test(plate) ? plate : undefined}
      rules={licensePlateValidationRule}
      field={{ ...plateField, label: myGarage.licensePlate, testID: 'LP_NUMBER_INPUT' }}
      isLoading={general.areCarsLoading}
      edit={edit}
    />
  );
}
