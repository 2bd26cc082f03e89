import type { RequestAnswer } from '@/api/sales/requestRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { buildConfig } from '@/services/config/buildConfig';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { getFailureText, getSendingFailureTitle } from '@/services/errors/getFailureText';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { formatMindboxDateTime, formatMindboxPhone } from '@/services/marketing/mindboxFormats';
import { makeOnce } from '@/services/query/makeOnce';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

// The dialogs of both requests to a dealer are Russian in every language.
const SENT_TITLE = 'Ваша заявка отправлена!';
const FAILED_TITLE = 'Ваша заявка не отправлена';
export const TRY_LATER_TEXT = 'Попробуйте отправить заявку еще раз или повторите попытку позже';

/** Nobody can look for such a request, so one without an answer fails with a `LostAnswerError`. */
export const sendToDealer = (request: () => Promise<{ data: RequestAnswer | null | undefined }>) =>
  makeOnce({
    make: async () => {
      const { data } = await request();
      if (data?.ErrorInfo) throw new Refusal(data.ErrorInfo);
    },
  });

/** Adds what the service has answered, if it has. */
export function withAnswerBody(text: string, failure: unknown): string {
  const body = getErrorBody(failure);
  return body ? `${text} (${JSON.stringify(body)})` : text;
}

/** The dialog about a request that may have arrived, with whom to ask: the dealer, else the hot line. */
export const describeDoubt = (failure: LostAnswerError, dealerPhone?: string | null): ActionModalOptions => ({
  variant: 'error',
  title: getSendingFailureTitle(failure),
  text: getFailureText(failure),
  ...offerCall(dealerPhone || buildConfig.REACT_SALES_PHONE),
  buttonText: localizedStrings.common.close,
});

export function useRequestDialogs() {
  const { common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return {
    showSent: (text: string) => void showActionModal({ title: SENT_TITLE, text, buttonText: common.close }),
    /** The buttons only close it: the form is still there. `text` is for a request that has surely not been taken. */
    showFailed: (failure: unknown, text: string, dealer: DealerRequest['dealer']) =>
      void showActionModal(
        failure instanceof LostAnswerError
          ? describeDoubt(failure, dealer?.phone)
          : {
              variant: 'error',
              title: FAILED_TITLE,
              text,
              buttonText: common.tryAgain,
              cancelText: common.close,
            },
      ),
  };
}

interface DealerRequest {
  name: string;
  phone: string;
  dealer: ExternalDealerResponse | null | undefined;
}

/** Body of the marketing operation of a request that is made now; `fields` are the operation's own. */
export function getRequestMarketingBody(
  user: TokenClaims | null | undefined,
  { name, phone, dealer }: DealerRequest,
  fields: Record<string, unknown>,
) {
  const moment = formatMindboxDateTime(Date.now());
  return getCarMarketingBody(undefined, user, {
    applicationDateAndTime: moment,
    dateOfTheApplication: moment,
    dealer: dealer?.name,
    dealerID: dealer?.id,
    iDPointOfDealer: dealer?.code,
    name,
    phone: formatMindboxPhone(phone),
    ...fields,
  });
}
