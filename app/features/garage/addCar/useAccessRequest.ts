import type { FormFile } from '@/api/client/formFields';
import { useAccessRequestCarMutation } from '@/features/cars/carMutations';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo } from '@/navigation/navigationRef';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { MalformedResponseError } from '@/services/query/responses';
import { wait } from '@/services/utils/wait';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import type { AddCarValues } from './addCarForm';

const MODAL_CLOSE_DELAY_MS = 300;

/** Any response of the dealer system closes the screen. After a failed request, the form and the photos stay. */
export function useAccessRequest() {
  const { common, myGarage, formatString } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const { close } = useSafeNavigation();
  const { mutateAsync: requestAccess } = useAccessRequestCarMutation();

  const request = async ({ agree: _, file1, file2, ...values }: AddCarValues, _carInfo: string) => {
    const response = await requestAccess({
      ...values,
      // The form's validation guarantees one photo in each field.
      file1: file1 as FormFile,
      file2: file2 as FormFile,
      isEmailEnabled: true,
      isSmsEnabled: true,
      notes: '-',
    });
    if (!response.data?.UserInfo && !response.data?.ErrorInfo)
      throw new MalformedResponseError('UserInfo or ErrorInfo', response);
    return response.data;
  };

  const offerRetry = async (title: string, text?: string) => {
    const buttons = { buttonText: common.tryAgain, cancelText: common.cancel };
    return (await showActionModal({ variant: 'error', title, text, ...buttons })).ok;
  };
  const showRejection = async (reason: string) => {
    if (!(await offerRetry(reason))) return;
    await wait(MODAL_CLOSE_DELAY_MS);
    await navigateWhenUnblocked(() => navigateTo('Tabs', { screen: 'Garage' }));
  };
  const showFailure = async (failure: unknown, values: AddCarValues, carInfo: string) => {
    aLogger.error(new Error('Error on adding car with docs', { cause: getErrorBody(failure) ?? failure }));
    const title = formatString(myGarage.addCarFailed, carInfo);
    if (await offerRetry(title, getFailureText(failure))) await send(values, carInfo);
  };

  const { send, isSending } = useSend(request, {
    onSuccess: ({ UserInfo, ErrorInfo }) => {
      close();
      if (UserInfo) void showActionModal({ title: UserInfo, buttonText: common.close });
      else void showRejection(ErrorInfo ?? '');
    },
    onFailure: (...args): void => void showFailure(...args),
  });

  return { send, isSending };
}
