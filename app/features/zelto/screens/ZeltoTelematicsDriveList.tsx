import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { useDrivePreparationsQuery } from '../schedules/driveQueries';
import { PlanListLayout } from '../schedules/list/PlanListLayout';
import { useScheduleRows } from '../schedules/list/useScheduleRows';
import { ZeltoTelematicsConfigListItem } from '../schedules/list/ZeltoTelematicsConfigListItem';

/** Planned departures, for which the active car prepares itself. */
export function ZeltoTelematicsDriveList() {
  const texts = useLocale().translations.telematics.driveSchedule;
  const navigation = useAppNavigation();
  const query = useDrivePreparationsQuery();
  const { plans: drives, rows } = useScheduleRows('drives', query.data?.drives);

  return (
    <PlanListLayout
      warnsOfExhaust
      texts={texts}
      emptyIcon={IconEnum.Car}
      query={query}
      isAddInHeader={drives.length === 0}
      onAdd={() => navigation.navigate('ZeltoTelematicsDriveEdit', { drives })}
    >
      {rows.map((row, index) => (
        <ZeltoTelematicsConfigListItem
          key={index}
          {...row}
          removeAlertTitle={texts.list.deleteTitle}
          removeAlertDescription={texts.list.deleteDescription}
          onEditPress={() =>
            navigation.navigate('ZeltoTelematicsDriveEdit', { drives, item: row.item, index })
          }
        />
      ))}
    </PlanListLayout>
  );
}
