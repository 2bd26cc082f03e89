/*
 * Renders the step where the user chooses the version and the maintenance type.
 * `CalculatorTOTypeStep` loads the models and hands the versions of the chosen one to `TypeForm`,
 * which loads the types for the selected version. A type is picked by hand, proposed from the
 * typed age or mileage, or, for the user's own car, taken from the type that is due. All three
 * ways set `toTypeId` and `serviceBookId`, and the button needs both a version and a type.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';
import { useDebouncedCallback } from 'use-debounce';

import type { LSCalculatorCarVersion } from '@/api/garage/calculatorRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { hasNumber, NumberInput } from '@/ui/kit/forms/NumberInput';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { getDueType, proposeType, toTypeFields } from './proposeType';
import { findChosenModel, NO_TYPE, useCalculatorForm } from '../calculatorForm';
import { useCalculatorTOModelsQuery, useCalculatorTOTypesQuery } from '../queries';
import { StepPage } from '../StepPage';
import type { StepProps } from '../steps';

/**
 * Counted from the last change, so that quickly typing 25000 doesn't propose types for 2, 25 and
 * 250 on the way.
 */
const DEBOUNCE_MS = 300;

function TypeForm({ versions, setNextStep }: StepProps & { versions: readonly LSCalculatorCarVersion[] }) {
  const texts = useLocale().translations.calculatorTO.typeStep;
  const { control, change, getValues } = useCalculatorForm();
  // Read without a subscription, as no control in this step changes these three.
  const { brand, modelId, carId } = getValues();
  const [versionId, toTypeId] = useWatch({ control, name: ['versionId', 'toTypeId'] });
  const typesQuery = useCalculatorTOTypesQuery(brand, modelId, versionId, carId, {
    enabled: !!modelId && !!versionId,
  });
  const types = typesQuery.data ?? [];

  // Keep a type that is already chosen: the user has come back to this step.
  const proposeDueType = useEffectEvent(() => carId && !getValues('toTypeId') && change(getDueType(types)));
  // Runs when types arrive, also those of another version: choosing a version clears the type, so
  // the due one can be proposed again. The effect event sees the current form and types, which is
  // why the data is the only dependency. `void` keeps the result from being returned to React as a
  // cleanup function.
  useEffect(() => void proposeDueType(), [typesQuery.data]);

  const updateTypeDebounced = useDebouncedCallback((scale: 'Monthes' | 'Mileage', value: unknown) => {
    // An emptied field gives no number and leaves the type alone. If `proposeType` returns
    // undefined, `toTypeFields` gives no changes and the current type stays.
    if (typeof value === 'number') change(toTypeFields(proposeType(types, scale, getValues())));
  }, DEBOUNCE_MS);
  // A proposal still waiting when the step closes would otherwise change the form afterwards.
  useEffect(() => () => updateTypeDebounced.cancel(), [updateTypeDebounced]);

  const numbers = [
    { name: 'usageYears', scale: 'Monthes', label: texts.usageYears, maxLength: 2 },
    { name: 'mileage', scale: 'Mileage', label: texts.mileage, maxLength: 7 },
  ] as const;

  return (
    <StepPage button={{ disabled: !toTypeId || !versionId, onPress: setNextStep }} gap={8}>
      <FormField
        hasStar
        control={control}
        name="versionId"
        label={texts.version}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={versions} labelField="Descr" valueField="VersionId" />
        )}
        onChange={() => change(NO_TYPE)}
      />
      {numbers.map(({ scale, ...field }) => (
        <FormField
          key={field.name}
          {...field}
          control={control}
          getHasValue={hasNumber}
          isDisabled={!versionId}
          renderControl={(input) => <NumberInput {...input} />}
          onChange={(value) => updateTypeDebounced(scale, value)}
        />
      ))}
      <FormField
        hasStar
        control={control}
        name="toTypeId"
        label={texts.chooseType}
        isDisabled={!versionId || types.length === 0}
        renderControl={(field) => (
          <Dropdown
            {...field}
            returnValue
            options={types}
            labelField="Descr"
            valueField="ServiceBookColumnId"
          />
        )}
        onChange={(id) => {
          // Without this, a number typed less than 300 ms earlier could replace the type that the
          // user has just picked.
          updateTypeDebounced.cancel();
          // The field stores only the column id. The book id has to follow from the same record,
          // because the later requests send both.
          change({
            serviceBookId:
              types.find(({ ServiceBookColumnId }) => ServiceBookColumnId === id)?.ServiceBookId || null,
          });
        }}
      />
      <QueryView isCompact query={typesQuery} loading={null} />
    </StepPage>
  );
}

export function CalculatorTOTypeStep({ setNextStep }: StepProps) {
  const values = useCalculatorForm().getValues();
  return (
    <QueryView query={useCalculatorTOModelsQuery(values.brand)} loading={listStateLoader}>
      {(models) => (
        <TypeForm setNextStep={setNextStep} versions={findChosenModel(models, values)?.CarVersions ?? []} />
      )}
    </QueryView>
  );
}
