import { useMutation } from '@tanstack/react-query';

import type { FormFile } from '@/api/client/formFields';
import type { CreateUserCarDto, UpdateUserCarDto } from '@/api/users/userCarRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { UserCarsApi } from '@/services/backend/registry/users';

// These mutations invalidate no queries: each caller must refresh what its change affects.

export const useCreateUserCarMutation = () =>
  useMutation({ mutationFn: (car: CreateUserCarDto) => UserCarsApi.userCarControllerCreate(car) });

export const useUpdateUserCarMutation = (backendCarId: string) =>
  useMutation({
    mutationFn: (change: UpdateUserCarDto) => UserCarsApi.userCarControllerUpdate(backendCarId, change),
  });

/** If the dealer system rejects the change, the response has status 200 and contains `ErrorInfo`. */
export const useEditCarMutation = (lsCarId: number) =>
  useMutation({
    mutationFn: async ({ licPlate }: { licPlate: string }) =>
      (await GarageApi.v1CarsPut(lsCarId, licPlate)).data,
  });

export interface CarAccessRequest {
  contactPhone: string;
  email: string;
  /** Photos of both sides of the registration certificate. */
  file1: FormFile;
  file2: FormFile;
  isEmailEnabled: boolean;
  isSmsEnabled: boolean;
  vIN: string;
  brand?: string;
  name1?: string;
  name2?: string;
  name3?: string;
  notes?: string;
}

export const useAccessRequestCarMutation = () =>
  useMutation({
    mutationFn: (request: CarAccessRequest) =>
      GarageApi.v1AccessRequestPost(
        request.contactPhone,
        request.email,
        request.file1,
        request.file2,
        request.isEmailEnabled,
        request.isSmsEnabled,
        request.vIN,
        request.brand,
        undefined,
        undefined,
        request.name1,
        request.name2,
        request.name3,
        request.notes,
      ),
  });
