import type { RequestResponse } from '@/api/sales/requestRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { buildConfig } from '@/services/config/buildConfig';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { Refusal } from '@/services/errors/Refusal';
import { useLocale } from '@/services/locale/useLocale';
import { formatMindboxDateTime, formatMindboxPhone } from '@/services/marketing/mindboxFormats';
import { makeOnce } from '@/services/query/makeOnce';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

// In Russian in both languages.
const SENT_TITLE = 'Ваша заявка отправлена!';
const FAILED_TITLE = 'Ваша заявка не отправлена';
export const TRY_LATER_TEXT = 'Попробуйте отправить заявку еще раз или повторите попытку позже';

export const sendToDealer = (request: () => Promise<{ data: RequestResponse | null | undefined }>) =>
  makeOnce(async () => {
    const { data } = await request();
    if (data?.ErrorInfo) throw new Refusal(data.ErrorInfo);
  });

/** Offers to call the dealer, otherwise the hotline, after a request without a response. */
export const offerDealerCall = (phone?: string | null) => offerCall(phone || buildConfig.REACT_SALES_PHONE);

/** Appends the response body of the failed request, if there is one. */
export function withResponseBody(text: string, failure: unknown): string {
  const body = getErrorBody(failure);
  return body ? `${text} (${JSON.stringify(body)})` : text;
}

export function useRequestDialogs() {
  const { common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return {
    showSent: (text: string) => void showActionModal({ title: SENT_TITLE, text, buttonText: common.close }),
    /** Both buttons only close the dialog. The form stays open, so the user can send it again. */
    showFailed: (text: string) =>
      void showActionModal({
        variant: 'error',
        title: FAILED_TITLE,
        text,
        buttonText: common.tryAgain,
        cancelText: common.close,
      }),
  };
}

interface DealerRequest {
  name: string;
  phone: string;
  dealer: ExternalDealerResponse | null | undefined;
}

/** Body of the marketing operation for a request. `fields` can overwrite the common fields. */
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
