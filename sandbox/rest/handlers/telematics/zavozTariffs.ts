/*
 * Sells tariffs for telematics units in two steps: a booking is made first and then paid through a
 * widget. Bookings live in world.tariffBookings and refer to their tariff by code and to their
 * unit by VIN. The payment callback marks the booking as paid and sets its end date, which turns
 * it from an active booking into a current tariff with the status ACTIVE.
 */
import { addMonths } from 'date-fns/addMonths';

import type { BookTariffDto, GetPaymentWidgetDto, TariffResponse } from '@/api/telematics/tariffRecords';
import { TelematicsTariffConnectionApi } from '@/api/telematics/TelematicsTariffConnectionApi';

import { type Tariff, TARIFF_PROMO_CODE, type TariffBooking } from '../../../data/telematics/tariffs';
import type { World } from '../../../data/world';
import { openPayment } from '../../../external/payments';
import { refuseWithStatus200 } from '../../../Refusal';
import { listOwnUnits, requireUnit } from '../../../unit/SimulatedUnit';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';

/**
 * Drops the name and the services, which are not part of the response.
 */
const toResponse = ({ name: _, services: __, ...tariff }: Tariff): TariffResponse => tariff;

const toBooking = ({ id, vin, tariffCode, requestId, isPaid }: TariffBooking) => ({
  id,
  vin,
  tariffCode,
  requestId,
  isPaid,
});

const findTariff = (world: World, tariffCode: unknown) =>
  world.tariffs.find(({ code }) => code === tariffCode);

/**
 * Only undefined widens the search to all own units. Null counts as a VIN and goes to requireUnit,
 * so callers with an optional query parameter must convert it.
 */
function listBookings(call: RestCall, vin?: unknown): TariffBooking[] {
  const units = vin === undefined ? listOwnUnits(call) : [requireUnit(call, 'vin', vin)];
  return call.world.tariffBookings.filter((booking) => units.some((unit) => unit.vin === booking.vin));
}

/**
 * The refusal travels with status 200, so the client has to look at succeed. The return type never
 * lets callers use it after ??.
 */
function refuseBooking(clientMessage: string): never {
  refuseWithStatus200({ succeed: false, clientMessage });
}

export const handlers = handlersFor(TelematicsTariffConnectionApi, {
  tariffConnectionControllerGetTariffs: (call) => {
    requireUnit(call, 'vin', call.query.get('vin'));
    return call.world.tariffs.filter(({ service }) => service === call.query.get('service')).map(toResponse);
  },

  tariffConnectionControllerGetCurrentTariffs: (call) =>
    listBookings(call, call.query.get('vin')).flatMap(({ id, requestId, tariffCode, isPaid, to }) => {
      // Booking stores the code of an existing tariff, so the lookup succeeds as long as tariffs
      // are not removed.
      const tariff = toResponse(findTariff(call.world, tariffCode)!);
      const record = { status: isPaid ? 'ACTIVE' : 'BOOKED', to, tariff, bookingId: id, requestId };
      // Returning an empty array inside flatMap leaves out tariffs of another service.
      return tariff.service === call.query.get('service') ? record : [];
    }),

  tariffConnectionControllerGetActiveBookings: (call) =>
    listBookings(call, call.query.get('vin') ?? undefined)
      .filter(({ isPaid }) => !isPaid)
      .map(toBooking),

  tariffConnectionControllerGetActiveBooking: (call) =>
    toBooking(findOrRefuse(listBookings(call), call.params.id)),

  tariffConnectionControllerBook: (call) => {
    const {
      vin = '',
      tariffCode,
      promoCode,
      count = 0,
      autoPayment = false,
    } = readRecord<BookTariffDto>(call.body);
    // This also checks the VIN, so an unsuitable unit is refused before the tariff is looked at.
    const earlier = listBookings(call, vin).find((booking) => booking.tariffCode === tariffCode);
    const tariff = findTariff(call.world, tariffCode) ?? refuseBooking('Такого тарифа нет');
    if (earlier)
      refuseBooking(earlier.isPaid ? 'Тариф уже подключён' : 'Тариф уже забронирован и ждёт оплаты');
    // Without a minimum at least 1 is required, and without a maximum count is compared with
    // itself, so there is no upper limit. An omitted count is 0 and fails against the default
    // minimum.
    if (!Number.isInteger(count) || count < (tariff.min ?? 1) || count > (tariff.max ?? count))
      refuseBooking('На такой срок тариф подключить нельзя');
    if (promoCode && promoCode !== TARIFF_PROMO_CODE) refuseBooking('Промокод не найден');

    // Ids come from the length of the list, so bookings must not be removed or an id could repeat.
    const number = call.world.tariffBookings.length + 1;
    const [id, requestId] = [`booking-${number}`, `request-${number}`];
    // A wrong code was refused above, so any code here earns 10% off: 1000 for 3 periods gives
    // 2700. The result is rounded to a whole number.
    const amount = Math.round(tariff.price * count * (promoCode ? 0.9 : 1));
    call.world.tariffBookings.push({
      id,
      requestId,
      vin,
      tariffCode: tariff.code,
      count,
      autoPayment,
      amount,
      isPaid: false,
    });
    return { succeed: true, requestId, bookingId: id };
  },

  tariffConnectionControllerGetPaymentWidget: (call) => {
    const { vin = '', bookingRequestId, service } = readRecord<GetPaymentWidgetDto>(call.body);
    const booking = listBookings(call, vin).find(({ requestId }) => requestId === bookingRequestId);
    const tariff = findTariff(call.world, booking?.tariffCode);
    // One message covers an unknown request, a missing tariff and a tariff of another service.
    // Errors here are ordinary responses with an error field.
    if (!booking || !tariff || tariff.service !== service) return { error: 'Бронирование не найдено' };
    if (booking.isPaid) return { error: 'Тариф уже оплачен' };

    // Runs on payment, not when the widget opens, and changes the stored booking that it holds.
    const onPaid = () => {
      booking.isPaid = true;
      // The term starts at the moment of payment, not of booking. A count of 2 gives 24 months for
      // a yearly tariff and 2 months otherwise.
      booking.to = addMonths(new Date(), booking.count * (tariff.duration === 'YEAR' ? 12 : 1)).toISOString();
    };
    return { url: openPayment(call, { title: tariff.name, amount: booking.amount, onPaid }) };
  },
});
