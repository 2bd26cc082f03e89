import { useMutation, useMutationState } from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDebouncedCallback } from 'use-debounce';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { useLocale } from '@/services/locale/useLocale';

import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventsToTSP } from '../reporting/logZAVEventToTSP';
import { useActiveCar } from '../vehicleState/useActiveCar';
import {
  type ClimateForm,
  getClimateFormFromState,
  type ZeltoTelematicsApplyClimateMode,
} from './form/ClimateForm';
import { getExtremeTemperature, getTemperatureBounds } from './form/temperatures';
import { planClimateCommand } from './planClimateCommand';

/** Changes are sent together when none follows within this time. */
const BURST_MS = 1000;
const TOAST_ID = 'zelto-telematics-submit';

interface ClimateChanges {
  values: ClimateForm;
  /** Bound to the car for which the values were chosen. */
  send: () => Promise<void>;
}

/** The climate form. It follows the car's state, except while changes of the user are waiting or being sent. */
export function useClimateControl() {
  const { process, success } = useLocale().translations.telematics.commands.submitClimate;
  const navigation = useAppNavigation();
  const sendCommand = useCarCommand();
  const { verifyAuthority } = useZeltoTelematicsInfo();
  const { vin, vehicle, state, permissions } = useActiveCar();
  // The mutation cache keeps the sent values when the user leaves the screen and opens it again.
  const mutationKey = ['zelto', vin, 'climate'];
  const [sentValues] = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: (mutation) => (mutation.state.variables as ClimateChanges).values,
  });
  const form = useForm<ClimateForm>({
    defaultValues: sentValues ?? getClimateFormFromState(state, permissions),
  });
  const { getValues, reset, setValue } = form;
  const [isChanged, setIsChanged] = useState(false);
  const isFollowing = !isChanged && !sentValues;
  const sentIsHeating = useRef(sentValues?.isHeating);
  const burst = useRef<ZeltoTelematicsApplyClimateMode[]>([]);

  const coolingTemperature = getExtremeTemperature(false, vehicle);

  // The car does not report whether it heats or cools. Keep what was sent last: a wrong guess would make the next
  // command reverse it.
  const toForm = useCallback(
    (reported: ZAVVehicleState, temperature: number): ClimateForm => {
      const values = getClimateFormFromState(reported, permissions);
      const isCooling = values.isClimateControlEnabled && values.temperature <= coolingTemperature;
      const isHeating = sentIsHeating.current ?? (values.isHeating && !isCooling);
      return { ...values, isHeating, temperature };
    },
    [coolingTemperature, permissions],
  );

  // Keep the temperature: while the climate is off, a chosen one is not sent to the car.
  useEffect(() => {
    if (!state || !isFollowing) return;
    const values = getValues();
    const next = toForm(state, values.temperature);
    const fields = Object.keys(next) as (keyof ClimateForm)[];
    if (fields.some((field) => next[field] !== values[field])) reset(next);
  }, [getValues, isFollowing, reset, state, toForm]);

  const setTemperature = state?.driverSetTemperature;
  const { lower = 0, upper = 99 } = getTemperatureBounds(vehicle);
  useEffect(() => {
    if (isFollowing && setTemperature && setTemperature >= lower && setTemperature <= upper) {
      setValue('temperature', setTemperature);
    }
  }, [isFollowing, lower, setTemperature, setValue, upper]);

  const { mutateAsync: apply } = useMutation({
    mutationKey,
    mutationFn: ({ send }: ClimateChanges) => send(),
  });
  const applyClimateChanges = async () => {
    const values = { ...getValues() };
    const commands = planClimateCommand(burst.current.splice(0), values, vehicle, permissions);
    const sendAll = async () => {
      for (const { events, send } of commands) {
        const command = () => {
          if (events.length > 0) void logZAVEventsToTSP(vin, events);
          return send(ZAVTelematics, () => verifyAuthority(undefined, vin));
        };
        const hasSucceeded = await sendCommand(command, { toastId: TOAST_ID, process, success });
        // Stop at the first failure: its toast stays visible, and no later command is sent unexpectedly.
        if (!hasSucceeded) break;
        sentIsHeating.current = values.isHeating;
      }
    };
    await apply({ values, send: sendAll });
    setIsChanged(false);
  };

  // Passed as an argument, so that it stays bound to the car of the change.
  const afterBurst = useDebouncedCallback((attempt: () => Promise<void>) => void attempt(), BURST_MS);
  // Send pending changes when the user leaves the screen.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void afterBurst.flush()),
    [afterBurst, navigation],
  );
  // Background: timers stop there, and the changes would be sent unexpectedly when the app is opened again.
  useAppRestoredFromBackground(undefined, () => void afterBurst.flush());

  const applyChanges = (mode: ZeltoTelematicsApplyClimateMode) => {
    setIsChanged(true);
    burst.current.push(mode);
    afterBurst(applyClimateChanges);
  };

  return { form, applyChanges, isApplying: !!sentValues };
}
