/*
 * Takes requests for access to a car and prints a car's service book as a PDF. A request is tested
 * in steps: contact data, VIN, photos, then duplicates, and it reaches `world.accessRequests` only
 * after passing them all. Bad contact data is refused with a 400, while the later steps answer
 * with `ErrorInfo` as an ordinary result. The service book only reads from the world.
 */
import { DefaultApi } from '@/api/garage/DefaultApi';

import { refuse } from '../../../Refusal';
import { describeCar, findDealerCar, findDealerCars } from '../../dealerCars';
import { findVinError, readBrand } from '../../dealerSystem';
import { FileResponse, handlersFor } from '../../routing/handler';
import { writePdf } from '../../writePdf';

/**
 * A file field left blank in a browser form arrives as a `File` of size 0, hence the size test.
 */
const isPhoto = (value: unknown) =>
  value instanceof File && value.size > 0 && value.type.startsWith('image/');

export const handlers = handlersFor(DefaultApi, {
  /** Open to guests: the dealer sends them a login and a password. */
  v1AccessRequestPost: ({ world, user, query, form }) => {
    const read = (name: string) => String(form.get(name) ?? '');
    const vin = read('VIN').toUpperCase();
    // Only digits are kept, so `+7 (000) 000-00-00` becomes `70000000000`, which has the 11
    // expected.
    const phone = read('ContactPhone').replace(/\D/g, '');
    if (phone.length !== 11 || !read('Email'))
      refuse(400, 'bad_request', 'A phone and an e-mail are expected.');

    const ErrorInfo = findVinError(vin, readBrand(query));
    if (ErrorInfo) return { ErrorInfo };
    if (!isPhoto(form.get('File1')) || !isPhoto(form.get('File2'))) {
      return { ErrorInfo: 'Приложите фотографии обеих сторон СТС' };
    }
    // A car in the garage that belongs to someone else doesn't block the request.
    if (findDealerCars(world, user).some((car) => car.vin === vin && !car.isOwnedByOther)) {
      return { ErrorInfo: 'Этот автомобиль уже есть в вашем гараже' };
    }
    // The same VIN with another phone counts as a new request.
    if (world.accessRequests.some((request) => request.vin === vin && request.phone === phone)) {
      return { ErrorInfo: 'Заявка на этот автомобиль уже рассматривается' };
    }
    world.accessRequests.push({ vin, phone });
    return { UserInfo: 'Заявка принята. Мы проверим документы и пришлём SMS' };
  },

  v1DocumentsGetServiceBookGet: ({ world, user, query }) => {
    const car = findDealerCar(world, user, query.get('carId') ?? query.get('carid'));
    if (!car) return refuse(404, 'not_found', 'The client has no such car.');
    const visits = world.serviceVisits
      .filter(({ Vin }) => Vin === car.vin)
      .map(({ DateClose, Odometer, maintenanceNumber }) => {
        // Compared with `undefined`, so that a number 0 would still print as maintenance.
        const work = maintenanceNumber === undefined ? 'Repair' : `Maintenance ${maintenanceNumber}`;
        return `${DateClose}   ${work} at ${Odometer} km`;
      });
    const book = writePdf('Service book', [
      `${describeCar(car)}, ${car.year}`,
      `VIN ${car.vin}`,
      `Warranty since ${car.warrantyBeginDate}`,
      '',
      ...(visits.length > 0 ? visits : ['No visits so far']),
    ]);
    return new FileResponse('application/pdf', book, `service-book-${car.vin}.pdf`);
  },
});
