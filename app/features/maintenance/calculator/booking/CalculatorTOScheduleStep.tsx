import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Datepicker } from '@/ui/kit/pickers/Datepicker';

import { TotalCost } from './TotalCost';
import { getSelection, useCalculatorForm } from '../calculatorForm';
import { useTOCalculationQuery } from '../queries';
import { getInitialScheduleDate, getTimeRecordsOptions } from '../schedule';
import { StepPage } from '../StepPage';
import type { StepProps } from '../steps';

export function CalculatorTOScheduleStep({ setNextStep }: StepProps) {
  const { calculatorTO, carService } = useLocale().translations;
  const { control, change, getValues } = useCalculatorForm();
  const values = getValues();
  const [date, isTimeSet] = useWatch({ control, name: ['date', 'isTimeSet'] });
  const [start] = useState(() => getInitialScheduleDate());
  const calculation = useTOCalculationQuery({
    ...getSelection(values),
    auxiliaryWorks: values.auxiliaryWorks,
  });

  // Read from the form, not from the render: `Dropdown` may just have selected a single time by itself.
  const replacePastDate = useEffectEvent(
    () => getValues('date') < start.getTime() && change({ date: start.getTime() }),
  );
  useEffect(() => void replacePastDate(), []);

  const day = Math.max(date, start.getTime());
  const listTimes = () => getTimeRecordsOptions(day, calculation.data?.TimeRecords);
  const isOffered = () => listTimes().some(({ value }) => value === date && value > Date.now());
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  // The chosen time may have passed since the last render.
  const proceed = () => (isOffered() ? setNextStep() : rerender());

  const times = listTimes();
  const chosen = times.find(({ value }) => value === date)?.value ?? null;
  return (
    <StepPage
      button={{ disabled: !isTimeSet || chosen === null, onPress: proceed }}
      footer={
        <>
          <TotalCost price={values.price} />
          <Typography fontWeight={700} style={sharedLayoutStyles.mb16}>
            {calculatorTO.costStep.costCouldDiffer}
          </Typography>
        </>
      }
    >
      <View style={styles.row}>
        <View style={sharedLayoutStyles.flex}>
          <InputBase<number>
            label={carService.visitDate}
            value={date}
            renderControl={(field) => <Datepicker {...field} useUnixDate minimumDate={start} />}
            onChange={(picked) => change({ date: picked })}
          />
        </View>
        <View style={sharedLayoutStyles.flex}>
          <InputBase<number | null>
            label={carService.visitTime}
            isDisabled={times.length === 0}
            error={times.length === 0 ? calculatorTO.scheduleStep.noTimes : undefined}
            value={chosen}
            renderControl={(field) => (
              <Dropdown
                {...field}
                doNotSetIfNothingFound
                returnValue
                options={times}
                labelField="label"
                valueField="value"
              />
            )}
            onChange={(picked) => picked && change({ date: picked, isTimeSet: true })}
          />
        </View>
      </View>
      <Typography style={sharedLayoutStyles.mv8}>{calculatorTO.scheduleStep.hint}</Typography>
    </StepPage>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20 } });
