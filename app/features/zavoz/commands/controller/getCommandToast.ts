import type { TelematicsCommandState } from '@/api/telematics/unitRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUpText } from '@/services/locale/lookUpText';
import { lookUp } from '@/services/utils/lookUp';
import { type ToastFields, ToastType } from '@/ui/kit/toasts/toastTypes';

const SUCCESS_TOAST_TIMEOUT_MS = 7000;

export function getCommandToast(
  { command, result, status }: Omit<TelematicsCommandState, 'id'>,
  spinnerColor: string | undefined,
): ToastFields & { message: string } {
  const { commands, messageCodes } = localizedStrings.telematics;
  const texts = lookUp(commands, command) ?? {};
  if (result === 'SENT') {
    return {
      type: ToastType.Success,
      message: lookUpText(texts, 'process') ?? `${command} is being performed`,
      showActivityIndicator: true,
      iconColor: spinnerColor,
    };
  }
  if (result === 'SUCCESS') {
    return {
      type: ToastType.Success,
      message: lookUpText(texts, 'success') ?? `${command} has been successfully completed`,
      isAutoDismissible: true,
      autoDismissTimeout: SUCCESS_TOAST_TIMEOUT_MS,
    };
  }
  return {
    type: ToastType.Error,
    message: lookUpText(messageCodes, status) ?? `${command} has been failed`,
    isAutoDismissible: true,
  };
}
