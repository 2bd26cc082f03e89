import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDebouncedCallback } from 'use-debounce';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useIsMounted } from '@/services/utils/useIsMounted';

import { useCarCommand } from '../connection/useCarCommand';
import { logZAVEventsToTSP } from '../reporting/logZAVEventToTSP';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { cacheCommandResult, readVehicleState } from '../vehicleState/useTelematicsStateQuery';
import {
  type ClimateForm,
  getClimateFormFromState,
  type ZeltoTelematicsApplyClimateMode,
} from './form/ClimateForm';
import { getTemperatureBounds } from './form/temperatures';
import { planClimateCommand } from './planClimateCommand';

/** Changes that follow each other within this time make one command, that of the last. */
const BURST_TIME = 1000;
const TOAST_ID = 'zelto-telematics-submit';

/** The climate form: it follows the car, except while a change of the user's waits or is on its way. */
export function useClimateControl() {
  const { process, success } = useLocale().translations.telematics.commands.submitClimate;
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const isMounted = useIsMounted();
  const sendCommand = useCarCommand();
  const { vin, vehicle, state, permissions } = useActiveCar();
  const form = useForm<ClimateForm>({ defaultValues: getClimateFormFromState(state, permissions) });
  const { getValues, reset, setValue } = form;
  const [phase, setPhase] = useState<'following' | 'waiting' | 'applying'>('following');
  const isFollowing = phase === 'following';

  // The temperature stays: it may be chosen while the climate is off, when the car is not told.
  useEffect(() => {
    if (!state || !isFollowing) return;
    const values = getValues();
    const next = { ...getClimateFormFromState(state, permissions), temperature: values.temperature };
    const fields = Object.keys(next) as (keyof ClimateForm)[];
    if (fields.some((field) => next[field] !== values[field])) reset(next);
  }, [getValues, isFollowing, permissions, reset, state]);

  const setTemperature = state?.driverSetTemperature;
  const { lower = 0, upper = 99 } = getTemperatureBounds(vehicle);
  useEffect(() => {
    if (isFollowing && setTemperature && setTemperature >= lower && setTemperature <= upper) {
      setValue('temperature', setTemperature);
    }
  }, [isFollowing, lower, setTemperature, setValue, upper]);

  /** Whatever has become of a command, the form ends up with what the car really does. */
  const readBack = async (temperature: number) => {
    const vehicleState = await readVehicleState(vin ?? '').catch(
      (failure) => void aLogger.debugError(failure),
    );
    if (!isMounted()) return;
    if (vehicleState) reset({ ...getClimateFormFromState(vehicleState, permissions), temperature });
    await cacheCommandResult(client, vin, { vehicleState });
  };

  const applyClimateChanges = async (mode: ZeltoTelematicsApplyClimateMode) => {
    setPhase('applying');
    const values = { ...getValues() };
    const { events, send } = planClimateCommand(mode, values, vehicle, permissions);
    const command = () => {
      if (events.length > 0) void logZAVEventsToTSP(vin, events);
      return send(ZAVTelematics);
    };
    try {
      await sendCommand(command, { toastId: TOAST_ID, process, success });
      if (vin && isMounted()) await readBack(values.temperature);
    } finally {
      setPhase('following');
    }
  };

  // It is handed the attempt itself, which thus stays bound to the car that the change was made for.
  const afterBurst = useDebouncedCallback((attempt: () => Promise<void>) => void attempt(), BURST_TIME);
  // Who switches the seat on and leaves at once still wants it warm.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void afterBurst.flush()),
    [afterBurst, navigation],
  );

  const applyChanges = (mode: ZeltoTelematicsApplyClimateMode) => {
    setPhase('waiting');
    afterBurst(() => applyClimateChanges(mode));
  };

  return { form, applyChanges, isApplying: phase === 'applying' };
}
