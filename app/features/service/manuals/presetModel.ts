import type { ModelResponse } from '@/api/content/carRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import type { RouteId } from '@/navigation/routeId';

/** The preselected model. `requestedId` is the dealer system's id, and is ignored if the user has no cars. */
export function presetModel(
  models: readonly Pick<ModelResponse, 'id' | 'lsId'>[],
  cars: readonly Pick<ClientCar, 'familyId'>[],
  requestedId?: RouteId,
): string | undefined {
  const familyIds = requestedId && cars.length > 0 ? [requestedId] : cars.map(({ familyId }) => familyId);
  const matches = familyIds.flatMap((id) =>
    models.filter(({ lsId }) => id != null && String(lsId) === String(id)),
  );
  return (matches[0] ?? models[0])?.id;
}
