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

/** Changes that follow each other within this time go out together. */
const BURST_TIME = 1000;
const TOAST_ID = 'zelto-telematics-submit';

interface ClimateChanges {
  values: ClimateForm;
  /** Bound to the car that the values were chosen for. */
  send: () => Promise<void>;
}

/** The climate form: it follows the car, except while a change of the user's waits or is on its way. */
export function useClimateControl() {
  const { process, success } = useLocale().translations.telematics.commands.submitClimate;
  const navigation = useAppNavigation();
  const sendCommand = useCarCommand();
  const { verifyAuthority } = useZeltoTelematicsInfo();
  const { vin, vehicle, state, permissions } = useActiveCar();
  // The screen may have been left and opened again while its changes are on their way.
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

  // The state tells "heat" unless every seat fan is on, which would turn the next command against the last one.
  const toForm = useCallback(
    (reported: ZAVVehicleState, temperature: number): ClimateForm => {
      const values = getClimateFormFromState(reported, permissions);
      const isCooling = values.isClimateControlEnabled && values.temperature <= coolingTemperature;
      const isHeating = sentIsHeating.current ?? (values.isHeating && !isCooling);
      return { ...values, isHeating, temperature };
    },
    [coolingTemperature, permissions],
  );

  // The temperature stays: it may be chosen while the climate is off, when the car is not told.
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
        const isObeyed = await sendCommand(command, { toastId: TOAST_ID, process, success });
        // The failure stays in sight, and nothing goes out after it that the user does not expect any more.
        if (!isObeyed) break;
        sentIsHeating.current = values.isHeating;
      }
    };
    await apply({ values, send: sendAll });
    setIsChanged(false);
  };

  // It is handed the attempt itself, which thus stays bound to the car that the change was made for.
  const afterBurst = useDebouncedCallback((attempt: () => Promise<void>) => void attempt(), BURST_TIME);
  // Who switches the seat on and leaves at once still wants it warm.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void afterBurst.flush()),
    [afterBurst, navigation],
  );
  // The phone stops the timers of an app that is left: the change would go out at the return, however late.
  useAppRestoredFromBackground(undefined, () => void afterBurst.flush());

  const applyChanges = (mode: ZeltoTelematicsApplyClimateMode) => {
    setIsChanged(true);
    burst.current.push(mode);
    afterBurst(applyClimateChanges);
  };

  return { form, applyChanges, isApplying: !!sentValues };
}
