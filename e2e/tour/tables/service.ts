/*
 * Lists the stops for manuals, roadside assistance and the service menu. Cars are described once,
 * as `familyCar` or through `fleetCar`, and reused where a route needs their number and VIN. The
 * variants of `RoadAssistance` differ by car, since the seeded state of the car decides what is
 * shown.
 */
import type { ServiceRouteParams } from '@/features/service/routeParams';
import { fleetOwner } from '@sandbox/data/users';

import type { TourTable } from '../stop';

const familyCar = { carId: 70101, vin: 'XAVX12E47N0000101', brand: 301 };
/**
 * Returns params and user together, to be spread into a stop, because these cars have to be opened
 * as `fleetOwner`. The VIN also serves as `search`.
 */
const fleetCar = (carId: number, vin: string) => ({
  params: { carId, vin, search: vin, brand: 301 },
  user: fleetOwner,
});

/**
 * The `scheduled` variant spells out the wording of both languages in one pattern, so it does not
 * depend on the translations.
 */
export const serviceTour: TourTable<ServiceRouteParams> = {
  ManualModelPicker: { shows: 'X12' },
  ManualDetail: [
    { params: { manualId: 'manual-12', sectionId: 'winter' }, shows: 'Другие разделы по теме' },
    {
      variant: 'broken body',
      params: { manualId: 'manual-12', sectionId: 'assistants' },
      user: 'guest',
      shows: 'Другие разделы по теме',
    },
  ],
  ManualSearchSection: [
    { params: { modelId: 'model-12' }, shows: 'Органы управления' },
    { variant: 'one chapter', params: { modelId: 'model-14' }, shows: 'Перевозка детей' },
    {
      variant: 'none',
      params: { modelId: 'model-25' },
      // Relies on `model-25` having no chapters, unlike the two models above.
      shows: ({ community }) => community.profile.manualsEmpty,
    },
  ],
  CarConcierge: { shows: 'Передайте ключи' },
  RoadAssistance: [
    { params: familyCar, shows: ({ myGarage }) => myGarage.activate },
    {
      variant: 'zirir',
      params: { carId: 70102, vin: 'XLNY23C31P0000102', brand: 302 },
      // The link awaited below belongs to the details of the programme, so these are opened first.
      act: (page, { carService }) =>
        page.getByText(carService.roadsideAssistanceSection.moreAboutProgram).click(),
      shows: ({ carService }) => carService.roadsideAssistanceLunaro.link,
    },
    {
      variant: 'scheduled',
      ...fleetCar(71005, 'XAVX12F00P0001005'),
      shows: /automatically renewed|будет продлена/,
    },
    {
      variant: 'failed',
      ...fleetCar(71016, 'XAVX14F00P0001016'),
      // The failed state is recognised by the offer to write to the developers.
      shows: ({ support }) => support.writeToDevelopers,
    },
  ],
  VidodCardsActivation: {
    params: { isAll: false, vinList: [familyCar.vin] },
    shows: { testId: 'PHONE_INPUT' },
  },
  RoadAssistanceForm: { params: familyCar, shows: { testId: 'FIELD.VIN' } },
  ServiceMenu: { shows: ({ carService }) => carService.topDealers.bestDealersForMonth },
  ServiceArvelWarranty: { shows: ({ carService }) => carService.warrantyConditions },
  ServiceRoadsideAssistance: {
    // Expands the accordion, since the full terms are awaited only after this click.
    act: (page, { myGarage }) => page.getByText(myGarage.vidod.accordion.more).click(),
    shows: ({ myGarage }) => myGarage.vidod.accordion.fullTerms,
  },
  ServiceVehicleIndicators: { shows: ({ carService }) => carService.informational },
  TopDealers: { shows: 'Сибирский тракт' },
};
