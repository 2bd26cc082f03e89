import type { alerts as english } from '../en/alerts';
import type { TextsLike } from '../shape';

export const alerts: TextsLike<typeof english> = {
  requestSent: 'Ваша заявка отправлена!',
  requestFailed: 'Ваша заявка не отправлена!',
  serviceRequest: {
    successText: 'В ближайшее время с вами свяжется дилер для подтверждения встречи',
    errorText: 'Попробуйте отправить заявку еще раз или повторите попытку позже',
  },
};
