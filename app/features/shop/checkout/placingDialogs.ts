import { navigateTo } from '@/navigation/navigationRef';
import { dial } from '@/navigation/openLink';
import { getFailureText } from '@/services/errors/requestErrorText';
import { localizedStrings } from '@/services/locale/localizedStrings';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';

import type { OrderSender } from './OrderSender';
import { shopSupportPhones } from '../shopSupportPhones';

// The buyer may be anywhere by now, so these go through the app's own dialog.

const tell = (options: ActionModalOptions) =>
  showActionModalGlobal({ variant: 'error', buttonText: localizedStrings.common.close, ...options });

const describeGuestsDoubt = (): ActionModalOptions => {
  const { title, guestText: text } = localizedStrings.shop.createOrder.unanswered;
  const [phone] = shopSupportPhones;
  return { title, text, hyperText: phone, onHyperTextPress: phone ? () => dial(phone) : undefined };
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

/** `trace` is what the shop's list says of the order. */
export function tellOrderFailure(
  cause: unknown,
  trace: ReturnType<OrderSender['getTrace']>,
  isOwner: boolean,
): void {
  const { common, request, shop } = localizedStrings;
  const { title, text, missing } = shop.createOrder.unanswered;
  if (trace === 'none') void tell({ title: request.error.title, text: getFailureText(cause) });
  else if (trace === 'missing') void tell({ title: request.error.title, text: missing });
  else if (!isOwner) void tell(describeGuestsDoubt());
  else {
    void tell({
      title,
      text,
      buttonText: shop.myOrders.title,
      onClose: () => navigateTo('MyOrders'),
      cancelText: common.close,
    });
  }
}
