/*
 * Lists the tour stops for controlling a connected car: climate, doors, map, zones, schedules and
 * sharing. What a screen shows depends on the car, so several variants first change the sandbox
 * car through `prepare`: its power type, open doors, schedules or missing permissions. Such a stop
 * gets a start of its own, whereas stops that only pass params can share one. Edit screens can
 * take their item through the params instead, so that nothing has to be prepared.
 */
import type { ZeltoRouteParams } from '@/features/zelto/routeParams';
import type { CarSteering } from '@sandbox/car/carRoutes';
import { users } from '@sandbox/data/users';

import { steerCar } from '../../support/car';
import { shareCar } from '../../support/shareCar';
import { untilRisen } from '../../support/sheets';
import type { SandboxAccess, TourTable } from '../stop';

/**
 * Takes the car's state now and the sandbox later, so a table entry can say `withCar({ ... })`
 * where `prepare` expects a function of the sandbox.
 */
const withCar = (steering: CarSteering) => (sandbox: SandboxAccess) => steerCar(sandbox, steering);

/**
 * Days 1 to 7 make up the whole week; the one-time drive further down has `[0]` instead.
 */
const everyDayAt = (startTime: number) => ({ startTime, isEnabled: true, weekDays: [1, 2, 3, 4, 5, 6, 7] });

/**
 * A zone with `fenceType` 0 is described by one point and a radius, here 300; the one with 1 below
 * has two corners.
 */
const roundZone = {
  id: 1,
  name: 'Дом',
  state: 1,
  alarmType: 0,
  fenceType: 0,
  radius: 300,
  leftLat: 55.76,
  leftLon: 37.6,
} as const;
/**
 * The overrides have to come after the spread. `id` and `radius` stay as in the round zone, while
 * the second corner spans a rectangle from 55.76, 37.6 to 55.74, 37.64.
 */
const squareZone = { ...roundZone, name: 'Работа', fenceType: 1, rightLat: 55.74, rightLon: 37.64 } as const;

export const zeltoTour: TourTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: { shows: 'На работу' },
  ZeltoTelematicsPreparationConfig: {
    params: { nextId: 2 },
    shows: ({ telematics }) => telematics.climate.airPurification,
  },
  ZeltoTelematicsOnboarding: { shows: '1/13' },
  ZeltoTelematicsActivation: [
    { params: { vin: 'XAVX14A22K0000103' }, shows: ({ telematics }) => telematics.activation.setMain },
    {
      variant: 'without telematics',
      params: { vin: 'XLNY23C31P0000102' },
      // The result depends on the VIN alone: nothing is prepared, and the first variant differs
      // only in its VIN.
      shows: ({ telematics }) => telematics.activation.vinNotConnected,
    },
    { variant: 'bulk', params: { isAll: true, vinList: [] }, shows: ({ lang }) => lang.changeLanguage },
  ],
  ZeltoTelematicsCodeSetup: [
    {
      params: { type: 'change-code', vin: 'XAVX12E47N0000101' },
      shows: ({ telematics }) => telematics.codeSetup.hint,
    },
    {
      variant: 'wrong code',
      params: { type: 'unbind', vin: 'XAVX12E47N0000101' },
      // Nothing is clicked afterwards, so filling in the code must be enough to send it. `last`
      // picks one input if several match, because `fill` fails on more than one.
      act: (page) => page.getByTestId('CODE_INPUT').last().fill('111111'),
      shows: /Error on unbinding/,
    },
  ],
  ZeltoTelematicsRemoteControl: [
    { shows: ({ common }) => common.literPer100Km },
    {
      variant: 'hybrid, all open',
      prepare: withCar({
        vehicle: { powerType: 1 },
        state: {
          frontLeftDoor: 1,
          frontRightDoor: 1,
          backLeftDoor: 1,
          backRightDoor: 1,
          hood: 1,
          trunkDoor: 1,
          lowFuel: 1,
          isParkingEnabled: 1,
          parkingRemainingMinutes: 12,
        },
      }),
      shows: { testId: 'CAR.HOOD_OPEN' },
    },
    {
      variant: 'electric, charging, few rights',
      prepare: withCar({
        vehicle: { powerType: 0 },
        state: { chargeGun: 1, chargeState: 1, remainingBattery: 57 },
        drives: [everyDayAt(1410), everyDayAt(30)],
        withoutPermissions: [201, 204, 230, 3012],
      }),
      shows: ({ telematics }) => telematics.remoteControl.configureDrives,
    },
  ],
  ZeltoTelematicsMainControl: { shows: ({ telematics }) => telematics.mainControl.sunroof },
  ZeltoTelematicsClimateControl: [
    { shows: ({ telematics }) => telematics.climate.airPurification },
    {
      variant: 'heat or cool, levels',
      prepare: withCar({
        vehicle: { airConditionerType: 0 },
        state: {
          frontConditioner: 1,
          steeringWheelHeating: 1,
          driverSeatHeatingLevel: 3,
          rightVentilationLevel: 1,
        },
      }),
      act: (page) => page.getByTestId('CLIMATE.driverSeatHeatingLevel').click(),
      shows: { testId: 'CLIMATE.LEVELS' },
    },
  ],
  ZeltoTelematicsMap: [
    { isOneScreen: true, shows: ({ telematics }) => telematics.commands.hornAndBlink.action },
    {
      variant: 'found places',
      isOneScreen: true,
      act: async (page) => {
        // The input is looked up inside the map, so one with the same id elsewhere on the page is
        // not matched. Typing starts only after `untilRisen` has finished.
        const search = page.getByTestId('ZELTO_MAP').getByTestId('SEARCH_INPUT');
        await untilRisen(search);
        await search.fill('АЗС');
      },
      shows: 'АЗС «Капля»',
    },
  ],
  ZeltoTelematicsZoneList: { shows: 'Работа' },
  ZeltoTelematicsZoneEdit: [
    { params: { item: roundZone }, shows: ({ telematics }) => telematics.zoneControl.edit.radius },
    {
      variant: 'map',
      isOneScreen: true,
      params: { step: 'map', item: squareZone },
      shows: ({ telematics }) => telematics.zoneControl.edit.setRect,
    },
  ],
  ZeltoTelematicsZoneView: {
    params: squareZone,
    isOneScreen: true,
    // Otherwise, the app asks for the access code.
    prepare: (sandbox) => steerCar(sandbox, { withoutPermissions: [2111] }),
    shows: squareZone.name,
  },
  ZeltoTelematicsDriveList: [
    { shows: ({ telematics }) => telematics.driveSchedule.list.empty },
    {
      variant: 'two drives',
      prepare: withCar({ drives: [everyDayAt(420), { startTime: 900, isEnabled: false, weekDays: [0] }] }),
      // This text comes from the second drive, which has day 0; the first one runs on all seven
      // days.
      shows: ({ common }) => common.oneTime,
    },
  ],
  ZeltoTelematicsDriveEdit: { params: { drives: [] }, shows: ({ common }) => common.oneTime },
  ZeltoTelematicsChargeList: { shows: { testId: 'ZELTO_PLAN_CARD' } },
  ZeltoTelematicsChargeEdit: {
    params: { charges: [] },
    shows: ({ telematics }) => telematics.chargeSchedule.edit.duration,
  },
  ZeltoTelematicsShareList: [
    { shows: ({ telematics }) => telematics.shareAccess.list.empty },
    {
      variant: 'shared',
      // `users[1]` receives the access, and the list must show that user's name. The 'change'
      // variant of the next route needs no such request: its share is in the params and lasts from
      // 10 January to 10 February 2030, as `Date.UTC` counts months from 0.
      prepare: ({ request }) => shareCar(request, users[1]!, [2, 3, 5]),
      shows: 'Тихий Глеб',
    },
  ],
  ZeltoTelematicsShareEdit: [
    { shows: 'Центральный замок' },
    {
      variant: 'change',
      params: {
        item: {
          id: 1,
          phone: users[1]!.phone,
          startTime: Date.UTC(2030, 0, 10),
          endTime: Date.UTC(2030, 1, 10),
          authorityList: [{ id: 2, name: '', state: 1 }],
        },
      },
      shows: 'Тихий Глеб',
    },
  ],
  ZeltoTelematicsSettings: { shows: ({ telematics }) => telematics.settings.engineRunDuration },
  ZeltoTelematicsConfigEdit: {
    shows: ({ telematics }) => telematics.settings.configureQuickActions.additionalFeatures,
  },
  ZeltoTelematicsAutorunConfig: { shows: { testId: 'ZELTO_AUTORUN.PICKER' } },
  ZeltoTelematicsQrCode: { shows: ({ system }) => system.guards.camera.button },
  ZeltoTelematicsReportProblem: { shows: ({ telematics }) => telematics.support.attachLogs },
};
