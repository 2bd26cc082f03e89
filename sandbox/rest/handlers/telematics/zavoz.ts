/*
 * Shows the user's zavoz units with their state and commands, and sends new commands. Handlers
 * resolve the unit from the call first and then read the simulated unit directly, so they reflect
 * its state at that moment. Sending goes through sandbox.units instead, and the commands are then
 * followed through the unit's list or by their own id.
 */
import { HistoryCommandsApi } from '@/api/telematics/HistoryCommandsApi';
import { SecurityObjectsApi } from '@/api/telematics/SecurityObjectsApi';
import { TelematicsCheckVinApi } from '@/api/telematics/TelematicsCheckVinApi';
import type { SendCommandDto } from '@/api/telematics/unitRecords';

import { listOwnUnits, listStatuses, requireUnit, type SimulatedUnit } from '../../../unit/SimulatedUnit';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

/**
 * Limits the response to the identifying fields, so the rest of the simulated unit does not leak
 * into it.
 */
const toProfile = ({ id, zavozUnitId, vin }: SimulatedUnit) => ({ id, zavozUnitId, vin });

const unitOf = (call: RestCall) => requireUnit(call, 'id', call.params.id);

export const handlers = {
  ...handlersFor(SecurityObjectsApi, {
    securityObjectControllerFindMany: (call) => paginate(listOwnUnits(call).map(toProfile), call.query),
    securityObjectControllerFind: (call) => toProfile(requireUnit(call, 'vin', call.params.vin)),
    securityObjectControllerGetStatuses: (call) => listStatuses(unitOf(call)),
    securityObjectControllerGetLocation: (call) => unitOf(call).location,
    securityObjectControllerGetAvailableCommands: (call) =>
      unitOf(call).availableCommands.map((mobileCode) => ({ mobileCode })),
    // A command counts as executing while its result is still 'SENT'.
    securityObjectControllerGetExecutingCommands: (call) =>
      unitOf(call).commands.filter(({ result }) => result === 'SENT'),
    securityObjectControllerSendCommand: (call) =>
      call.sandbox.units.send(unitOf(call), readRecord<SendCommandDto>(call.body).mobileCode ?? ''),
  }),

  ...handlersFor(HistoryCommandsApi, {
    // The path holds only a command id, so the commands of all the user's units are searched.
    historyCommandControllerGetExecutableCommand: (call) =>
      findOrRefuse(
        listOwnUnits(call).flatMap(({ commands }) => commands),
        call.params.id,
      ),
  }),

  ...handlersFor(TelematicsCheckVinApi, {
    // Returns one entry per requested VIN in the same order, including repeated ones. An unknown
    // VIN gives false instead of a refusal, and ownership plays no part.
    checkVinControllerCheckVins: ({ world, body }) => {
      const { vins = [] } = readRecord<{ vins: string[] }>(body);
      return vins.map((vin) => ({
        vin,
        isSuccess: world.cars.some((car) => car.vin === vin && car.connectableTo === 'zavoz'),
      }));
    },
  }),
};
