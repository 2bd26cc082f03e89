import { navigateTo } from '@/navigation/navigationRef';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { localizedStrings } from '@/services/locale/localizedStrings';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';

import { shopSupportPhones } from '../shopSupportPhones';

// The buyer may be anywhere by now, so these go through the app's own dialog.

const tell = (options: ActionModalOptions) =>
  showActionModalGlobal({ variant: 'error', buttonText: localizedStrings.common.close, ...options });

const describeGuestsDoubt = (): ActionModalOptions => {
  const { title, guestText: text } = localizedStrings.shop.createOrder.unanswered;
  return { title, text, ...offerCall(shopSupportPhones[0]) };
};

export async function confirmSecondOrder(): Promise<boolean> {
  const { common, shop } = localizedStrings;
  const { ok } = await tell({
    ...describeGuestsDoubt(),
    buttonText: shop.createOrder.unanswered.orderAgain,
    cancelText: common.close,
  });
  return ok;
}

export function tellTooFewBonuses(): void {
  const { notEnoughBonusesTitle: title, notEnoughBonusesText: text } = localizedStrings.shop.createOrder;
  void tell({ title, text });
}

export function tellOrderFailure(failure: unknown): void {
  const { common, request, shop } = localizedStrings;
  const { title, text, missing } = shop.createOrder.unanswered;
  if (!(failure instanceof LostAnswerError)) {
    // It was never sent, has been refused, or has been looked for and was not there.
    void tell({
      title: request.error.title,
      text: isRefusal(failure) ? getFailureText(failure) : missing,
    });
  } else if (!failure.canAsk) void tell(describeGuestsDoubt());
  else {
    void tell({
      title,
      text,
      ...offerCall(shopSupportPhones[0]),
      buttonText: shop.myOrders.title,
      onClose: () => navigateTo('MyOrders'),
      cancelText: common.close,
    });
  }
}
