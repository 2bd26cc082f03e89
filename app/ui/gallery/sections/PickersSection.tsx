/*
 * Puts the date, time, slider, stepper and value pickers side by side with live state. Some
 * controls share a value on purpose: the two visit fields edit one Date, and the sliders all
 * report to one number that drives the stepper. The value picker keeps its own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Datepicker } from '@/ui/kit/pickers/Datepicker';
import { dateTimePickerStyles } from '@/ui/kit/pickers/dateTimePickerStyles';
import { Slider } from '@/ui/kit/pickers/Slider';
import { Stepper } from '@/ui/kit/pickers/Stepper';
import { Timepicker } from '@/ui/kit/pickers/Timepicker';
import { ValuePicker } from '@/ui/kit/pickers/ValuePicker';

import { GallerySample } from '../GallerySample';

const temperatures = [20, 21, 22, 23, 24];

export function PickersSection() {
  // Written by all three sliders when a drag ends, so the title of the first also shows results of
  // the other two. The stepper gets one less, counting from zero: the initial 10 becomes step 9 of
  // 10, and a 3 from the periods slider becomes step 2.
  const [grade, setGrade] = useState(10);
  // Empty until the first pick. Both fields receive the same Date, so a change in one is the
  // starting value of the other; splitting the state would lose the link between day and time.
  const [visit, setVisit] = useState<Date>();
  // Starts at 22, the middle one of the offered values. The caption function ignores its argument,
  // so the unit is the same for each value.
  const [temperature, setTemperature] = useState(22);
  return (
    <>
      <GallerySample title="Datepicker and Timepicker: try them" style={sharedLayoutStyles.rowBetween}>
        <InputBase
          label="Дата визита"
          value={visit}
          onChange={setVisit}
          testID="VISIT"
          style={dateTimePickerStyles.width45}
          renderControl={(field) => <Datepicker {...field} minimumDate={new Date()} />}
        />
        <InputBase
          label="Время визита"
          value={visit}
          onChange={setVisit}
          style={dateTimePickerStyles.width45}
          renderControl={(field) => <Timepicker {...field} />}
        />
      </GallerySample>
      <GallerySample title="Disabled">
        <InputBase
          label="Дата визита"
          value={new Date()}
          isDisabled
          renderControl={(field) => <Datepicker {...field} />}
        />
      </GallerySample>
      <GallerySample title={`Slider: ${grade} at the end of the last drag`} style={styles.slider}>
        <Slider accessibilityLabel="Grade" onSlidingComplete={setGrade} />
      </GallerySample>
      <GallerySample title="Slider: from 3 to 6, without corners; a single step" style={styles.slider}>
        <Slider
          accessibilityLabel="Periods"
          min={3}
          max={6}
          defaultValue={4}
          showCorners={false}
          onSlidingComplete={setGrade}
        />
        <Slider
          accessibilityLabel="Single step"
          min={5}
          max={5}
          defaultValue={5}
          onSlidingComplete={setGrade}
        />
      </GallerySample>
      <GallerySample title="Stepper: follows the slider">
        <Stepper step={grade - 1} stepsCount={10} />
      </GallerySample>
      <GallerySample title="ValuePicker">
        <ValuePicker
          accessibilityLabel="Температура"
          values={temperatures}
          value={temperature}
          getCaption={() => '°C'}
          onChange={setTemperature}
        />
      </GallerySample>
    </>
  );
}

/**
 * Keeps the sliders away from the edges of the sample.
 */
const styles = StyleSheet.create({
  slider: { paddingHorizontal: 24 },
});
