/*
 * Gives the Russian messages for requests that were sent, failed or are still on their way, along
 * with names for the things requested.
 */
import type { alerts as english } from '../en/alerts';
import type { TextsLike } from '../shape';

/**
 * The sentRequests names differ in gender and number (ваш, ваша, ваше, ваши), so a sentence built
 * around one can't assume a fixed verb ending.
 */
export const alerts: TextsLike<typeof english> = {
  requestSent: 'Ваша заявка отправлена!',
  requestFailed: 'Ваша заявка не отправлена!',
  serviceRequest: {
    successText: 'В ближайшее время с вами свяжется дилер для подтверждения встречи',
    onTheWayText: 'Ваш прежний запрос ещё отправляется. Дождитесь, пожалуйста, ответа.',
    errorText: 'Попробуйте отправить заявку еще раз или повторите попытку позже',
  },
  sentRequests: {
    order: 'Ваш заказ на {0}',
    visit: 'Ваша заявка на сервис',
    bookedVisits: 'Ваши записи на сервис',
    booking: 'Ваше бронирование {0}',
    tariff: 'Ваш тариф',
    card: 'Ваша карта помощи на дорогах',
    cards: 'Ваши карты помощи на дорогах',
    sharedAccess: 'Доступ к вашему автомобилю',
    usersWithAccess: 'У кого есть доступ',
    zone: 'Ваша зона «{0}»',
    testDrive: 'Ваша заявка на тест-драйв',
    call: 'Ваша заявка на звонок',
    question: 'Ваш вопрос',
    message: 'Ваше сообщение',
  },
};
