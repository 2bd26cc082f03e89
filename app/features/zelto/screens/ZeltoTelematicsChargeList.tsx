import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { getDurationString } from '@/services/utils/texts';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';

import { CardTitleRow } from '../lists/CardTitleRow';
import { useChargeConfigQuery } from '../schedules/chargeQueries';
import { FrequencyRow, PlanCard, PlanSwitch, usePlanTimeTexts } from '../schedules/list/planCardParts';
import { PlanListLayout } from '../schedules/list/PlanListLayout';
import { type ScheduleRow, useScheduleRows } from '../schedules/list/useScheduleRows';

export function ZeltoTelematicsChargeList() {
  const { chargeSchedule } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const query = useChargeConfigQuery();
  const { plans: charges, rows } = useScheduleRows('charges', query.data?.charges);

  return (
    <PlanListLayout
      texts={chargeSchedule}
      emptyIcon={IconEnum.Lightning}
      query={query}
      isAddInHeader={charges.length === 0}
      onAdd={() => navigation.navigate('ZeltoTelematicsChargeEdit', { charges })}
    >
      {rows.map((row, index) => (
        <ZeltoTelematicsChargeListItem
          key={index}
          {...row}
          onEdit={() => navigation.navigate('ZeltoTelematicsChargeEdit', { charges, item: row.item, index })}
        />
      ))}
    </PlanListLayout>
  );
}

function ZeltoTelematicsChargeListItem({
  item,
  isLoading,
  isDeleting,
  isDisabled,
  changeState,
  deleteConfigItem,
  onEdit,
}: ScheduleRow & { onEdit: () => void }) {
  const { translations, dateLocale } = useLocale();
  const { deleteTitle, deleteDescription } = translations.telematics.chargeSchedule.list;
  const { time, frequency } = usePlanTimeTexts(item);

  return (
    <PlanCard>
      <CardTitleRow
        title={time}
        removeAlertTitle={deleteTitle}
        removeAlertDescription={deleteDescription}
        isDeleting={isDeleting}
        isDeleteDisabled={isDisabled}
        onEdit={onEdit}
        onDelete={deleteConfigItem}
      />
      <FrequencyRow frequency={frequency}>
        <Typography colorVariant="SecondaryText">
          {getDurationString(item.duration ?? 0, dateLocale)}
        </Typography>
      </FrequencyRow>
      <PlanSwitch
        // Show the new state while saving, then the state that the car reports.
        value={isLoading ? !item.isEnabled : !!item.isEnabled}
        isLoading={isLoading}
        disabled={isDisabled}
        onValueChange={(isEnabled) => void changeState(isEnabled)}
      />
    </PlanCard>
  );
}
