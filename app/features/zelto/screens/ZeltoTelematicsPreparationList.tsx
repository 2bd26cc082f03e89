import { useAppNavigation } from '@/navigation/useAppNavigation';
import { PreparationCommandTypeEnum as Command, PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';
import { useLocale } from '@/services/locale/useLocale';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';
import { IconEnum } from '@/ui/theme/icons';

import { getNextPlanId, hasAutoConditioner } from '../preparation/planOptions';
import { usePreparationConfig, useZeltoTelematicsPreparationConfigQuery } from '../preparation/queries';
import { ZeltoTelematicsPreparationParameters } from '../preparation/ZeltoTelematicsPreparationParameters';
import { PlanListLayout } from '../schedules/list/PlanListLayout';
import { useExclusiveWrite } from '../schedules/list/useExclusiveWrite';
import { ZeltoTelematicsConfigListItem } from '../schedules/list/ZeltoTelematicsConfigListItem';
import { useActiveCar } from '../vehicleState/useActiveCar';

const MAX_PLANS = 5;

const isRunning = ({ status }: ZAVPreparationPlan) => status === PreparationStatusEnum.Started;

export function ZeltoTelematicsPreparationListScreen() {
  const texts = useLocale().translations.telematics.preparation;
  const navigation = useAppNavigation();
  const showSuccess = useSuccessToast();
  const { vehicle } = useActiveCar();
  const query = useZeltoTelematicsPreparationConfigQuery();
  const { savePreparationConfig } = usePreparationConfig();
  const { work, run } = useExclusiveWrite<ZAVPreparationPlan>();

  const plans = query.data?.plans ?? [];
  const nextId = getNextPlanId(plans);
  const runningPlan = plans.find(isRunning);

  const save = (item: ZAVPreparationPlan, commandType: Command, isEnabled: boolean) => {
    const change = { commandType, isEnabled, autoConditioner: hasAutoConditioner(vehicle) };
    return run({ ...item, ...change }, () =>
      savePreparationConfig((current) => ({
        ...(current.find(({ id }) => id === item.id) ?? item),
        ...change,
      })),
    );
  };
  const runNow = async (item: ZAVPreparationPlan, commandType: Command, message: string) => {
    const isDone = await save(item, commandType, true);
    if (isDone) showSuccess(message);
    return isDone;
  };

  return (
    <PlanListLayout
      warnsOfExhaust
      texts={texts}
      emptyIcon={IconEnum.Car}
      query={query}
      isAddInHeader={plans.length > 0 && plans.length < MAX_PLANS}
      onAdd={() => navigation.navigate('ZeltoTelematicsPreparationConfig', { nextId })}
    >
      {plans.map((item, index) => {
        const command = work?.id === item.id ? work.commandType : undefined;
        return (
          <ZeltoTelematicsConfigListItem
            key={item.id}
            item={item}
            isLoading={command === Command.Set}
            isDeleting={command === Command.Delete}
            isActivating={command === Command.PrepareImmediately || command === Command.FinishImmediately}
            isActive={isRunning(item)}
            // Every request needs the type of air conditioner, which is known only when the vehicle has loaded.
            isDisabled={!vehicle || !!work || (!!runningPlan && runningPlan !== item)}
            isDeleteDisabled={runningPlan === item}
            removeAlertTitle={texts.list.deleteTitle}
            removeAlertDescription={texts.list.deleteDescription}
            activate={() => runNow(item, Command.PrepareImmediately, texts.notifications.taskActivated)}
            deactivate={() => runNow(item, Command.FinishImmediately, texts.notifications.taskDeactivated)}
            changeState={(isEnabled) => save(item, Command.Set, isEnabled)}
            deleteConfigItem={() => save(item, Command.Delete, item.isEnabled)}
            onEditPress={() =>
              navigation.navigate('ZeltoTelematicsPreparationConfig', { item, index, nextId })
            }
          >
            <ZeltoTelematicsPreparationParameters item={item} />
          </ZeltoTelematicsConfigListItem>
        );
      })}
    </PlanListLayout>
  );
}
