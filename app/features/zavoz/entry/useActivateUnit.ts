import { useQueryClient } from '@tanstack/react-query';

import type { ActivateDto } from '@/api/telematics/TelematicsActivateSecurityObjectApi';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { TelematicsActivationApi } from '@/services/backend/registry/telematics';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { socket } from '@/services/realtime/socket';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { getTelematicsProfilesQueryKey } from '../queries';
import type { ZavozCarParams } from '../routeParams';

/** Activates a unit and replaces the current screen with the guide. */
export function useActivateUnit({ carId, carBrandId }: Omit<ZavozCarParams, 'vin'>) {
  const { common, telematics } = useLocale().translations;
  const { title, text } = telematics.activation.error;
  const client = useQueryClient();
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();
  const { showActionModal } = useActionCallback();

  const { send, isSending } = useSend(
    (card: ActivateDto) => TelematicsActivationApi.activateControllerActivate(card),
    {
      onSuccess: (_, { vin }) => {
        const queryKey = getTelematicsProfilesQueryKey();
        // The cached "no unit" error of this VIN needs a reset: invalidating would keep the error.
        void client.resetQueries({ queryKey: [...queryKey, vin] });
        void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
        if (!socket.connected) socket.connect();
        whenFocused(() => navigation.replace('ZavozTelematicsOnboarding', { vin, carId, carBrandId }));
      },
      onFailure: (cause, card) => {
        aLogger.warn(new Error('Error while telematics activation', { cause }));
        const reason = getServiceMessage(cause);
        void showActionModal({
          variant: 'error',
          title,
          text: reason ? `${text} (${reason})` : text,
          buttonText: common.tryAgain,
          cancelText: common.cancel,
          disableHapticFeedback: true,
          onClose: () => void send(card),
        });
      },
    },
  );

  return { activate: send, isActivating: isSending };
}
