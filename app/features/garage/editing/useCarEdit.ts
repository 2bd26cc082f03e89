import { type QueryKey, useQueryClient } from '@tanstack/react-query';

import { getZeltoTelematicsVehiclesQueryOptions } from '@/features/zelto/queries';
import { logZAVEventToTSP } from '@/features/zelto/reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '@/features/zelto/reporting/ZeltoCommandCodeEnum';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

interface CarEditOptions {
  vin?: string;
  /** Sends the change. Returns the result for the user. */
  change: (text: string) => Promise<Pick<ActionModalOptions, 'title' | 'variant'>>;
  refreshes?: readonly QueryKey[];
}

/** Any response closes the screen and shows the result. After a failed request, the screen stays open. */
export function useCarEdit({ vin, change, refreshes }: CarEditOptions) {
  const { common } = useLocale().translations;
  const client = useQueryClient();
  const { close } = useSafeNavigation();
  const { showActionModal } = useActionCallback();
  const { showModal, options, isVisible } = useLocalActionCallback();
  const showFailure = useErrorModal(showModal);

  const reportToTelematics = (startedAt: number) => {
    const vehicle = vin && client.getQueryData(getZeltoTelematicsVehiclesQueryOptions().queryKey)?.[vin];
    if (!vehicle) return;
    const values = { edit_vin: vehicle.vin, enginenumber: vehicle.engineNumber ?? '' };
    void logZAVEventToTSP(vehicle.vin, ZeltoCommandCodeEnum.VehicleInfoEdit, values, startedAt);
  };
  const changeAndReport = async (text: string) => {
    const startedAt = Date.now();
    const outcome = await change(text);
    reportToTelematics(startedAt);
    return outcome;
  };

  const { send, isSending } = useSend(changeAndReport, {
    refreshes,
    onSuccess: (outcome) => {
      close();
      void showActionModal({ ...outcome, buttonText: common.close });
    },
    onFailure: () => showFailure(),
  });

  return { save: send, isSaving: isSending, failureDialog: { ...options, isVisible } };
}
