import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';

import { ScheduleEditor } from '../schedules/editor/ScheduleEditor';

export function ZeltoTelematicsDriveEdit() {
  const { edit } = useLocale().translations.telematics.driveSchedule;
  const { drives, item, index } = useRouteParams('ZeltoTelematicsDriveEdit');
  return <ScheduleEditor kind="drives" texts={edit} plans={drives} item={item} index={index} />;
}
