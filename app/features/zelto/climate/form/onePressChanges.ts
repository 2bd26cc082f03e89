/*
 * Computes which form fields a press of "all heating" or "all cooling" changes. Both start from
 * the permitted seats and then add their own fields, and the result holds only what should change.
 */
import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';

import type { ClimateForm } from './ClimateForm';
import { type SeatFunction, seatHeatings, seatVentilations } from './seats';
import { isGranted, type ZeltoPermissions } from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../../permissions/ZeltoPermissionsEnum';

type Changes = Partial<ClimateForm>;

const { Off, High } = ClimateLevelEnum;

function switchSeats(seats: readonly SeatFunction[], isOn: boolean, permissions?: ZeltoPermissions): Changes {
  // Follows the switch even if no seat is permitted, so turning off either group switches the
  // whole climate off.
  const changes: Changes = { isClimateControlEnabled: isOn };
  for (const { field, opposite, onePress } of seats) {
    if (!isGranted(onePress, permissions)) continue;
    changes[field] = isOn ? High : Off;
    // Only when turning on: heating at High sets the ventilation of that seat to Off, but
    // switching the heating off leaves the ventilation alone.
    if (isOn) changes[opposite] = Off;
  }
  return changes;
}

/** The form changes of "All heating systems", without the temperature. */
export const getHeatingChanges = (isOn: boolean, permissions?: ZeltoPermissions): Changes => ({
  ...switchSeats(seatHeatings, isOn, permissions),
  ...(isOn && { isHeating: true }),
  ...(isGranted(Permission.OneClickHeatingSteeringWheel, permissions) && { steeringWheelHeating: isOn }),
  ...(isGranted(Permission.OneClickHeatingWindshield, permissions) && { windshieldHeating: isOn }),
});

/**
 * Turning cooling on clears the steering wheel and windshield heating without asking for their
 * permissions; turning it off does not mention them.
 */
export const getCoolingChanges = (isOn: boolean, permissions?: ZeltoPermissions): Changes => ({
  ...switchSeats(seatVentilations, isOn, permissions),
  ...(isOn && { isHeating: false, steeringWheelHeating: false, windshieldHeating: false }),
});
