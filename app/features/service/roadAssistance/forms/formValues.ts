import type { CreateRoadAssistanceCardDto } from '@/api/users/userCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import type { UserData } from '@/services/auth/authContext';
import { licensePlatePattern } from '@/services/constants/validationRules';

type User = Pick<UserData, 'ext'> | null | undefined;

export const getOwnerValues = (user: User) => ({
  firstName: user?.ext?.first_name ?? '',
  lastName: user?.ext?.last_name ?? '',
  middleName: user?.ext?.middle_name ?? '',
  phone: user?.ext?.phone ?? '',
});

export function getDefaultFormValues(
  car: Pick<ClientCar, 'vin' | 'licensePlate'> | undefined,
  user: User,
): CreateRoadAssistanceCardDto {
  const plate = car?.licensePlate ?? '';
  return {
    ...getOwnerValues(user),
    VIN: car?.vin ?? '',
    plateNumber: licensePlatePattern.test(plate) ? plate : '',
  };
}
