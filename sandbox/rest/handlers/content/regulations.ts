/*
 * Serves maintenance schedules: a short list of sets, one whole set, or the operations of a single
 * regulation.
 */
import { CarMaintenanceRegulationApi } from '@/api/content/CarMaintenanceRegulationApi';

import { getSetId, listOperations, regulationSets } from '../../../data/service/maintenance';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = handlersFor(CarMaintenanceRegulationApi, {
  maintenanceRegulationControllerFindSets: ({ query }) =>
    paginate(
      regulationSets.map(({ id, name }) => ({ id, name })),
      query,
    ),
  maintenanceRegulationControllerFindSet: ({ world, query }) => {
    const car = world.cars.find(({ backendId }) => backendId === query.get('filter[carId]'));
    // A known car decides the set through its family, and filter[regulationSetId] is read only
    // when no car was found.
    return findOrRefuse(regulationSets, car ? getSetId(car.familyId) : query.get('filter[regulationSetId]'));
  },
  maintenanceRegulationControllerFind: ({ params }) => {
    // Regulations of all sets are searched together, so their ids must differ across sets.
    const { maintenanceNumber } = findOrRefuse(
      regulationSets.flatMap(({ regulations }) => regulations),
      params.id,
    );
    return { operations: listOperations(maintenanceNumber) };
  },
});
