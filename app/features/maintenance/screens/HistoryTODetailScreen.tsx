/*
 * Chooses between two views of one maintenance by the route params alone and loads nothing itself.
 * Both views share the sheet and the name built from the maintenance number.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { orDash } from '@/services/utils/texts';

import { CardSheet } from '../CardSheet';
import { PerformedMaintenance } from '../timeline/details/PerformedMaintenance';
import { PlannedMaintenance } from '../timeline/details/PlannedMaintenance';

/** Shows a maintenance: the visit if it is done, otherwise the planned works. */
export function HistoryTODetailScreen() {
  const { historyTO } = useLocale().translations;
  const params = useRouteParams('HistoryTODetail');
  const name = `${historyTO.maintenanceShort} №${orDash(params.item.maintenanceNumber)}`;

  // The planned view gets the route params as a whole, so a param added to the route reaches it
  // without a change here.
  return (
    <CardSheet title={name} testID="MAINTENANCE_DETAILS">
      {params.maintenance ? (
        <PerformedMaintenance name={name} carId={params.carId} maintenance={params.maintenance} />
      ) : (
        <PlannedMaintenance name={name} {...params} />
      )}
    </CardSheet>
  );
}
