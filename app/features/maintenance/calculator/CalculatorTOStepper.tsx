import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Stepper } from '@/ui/kit/pickers/Stepper';

import { CalculatorTOConfirmationStep } from './booking/CalculatorTOConfirmationStep';
import { CalculatorTOContactsStep } from './booking/CalculatorTOContactsStep';
import { CalculatorTOCostStep } from './booking/CalculatorTOCostStep';
import { CalculatorTOScheduleStep } from './booking/CalculatorTOScheduleStep';
import { CalculatorTODealerStep } from './dealer/CalculatorTODealerStep';
import { CalculatorTOModelsStep } from './models/CalculatorTOModelsStep';
import { CalculatorTOStepsEnum as Step, lastCalculatorTOStep, type StepProps } from './steps';
import { CalculatorTOTypeStep } from './type/CalculatorTOTypeStep';

const STEPS_COUNT = lastCalculatorTOStep + 1;
const DOUBLE_TAP_MS = 350;

const bodies: Record<Step, ComponentType<StepProps>> = {
  [Step.ModelSelection]: CalculatorTOModelsStep,
  [Step.TOTypeSelection]: CalculatorTOTypeStep,
  [Step.DealerPointSelection]: CalculatorTODealerStep,
  [Step.CostEstimation]: CalculatorTOCostStep,
  [Step.UserData]: CalculatorTOContactsStep,
  [Step.ScheduleDate]: CalculatorTOScheduleStep,
  [Step.Confirmation]: CalculatorTOConfirmationStep,
};

export function CalculatorTOStepper({ step, setNextStep }: StepProps & { step: Step }) {
  const { calculatorTO, formatString } = useLocale().translations;
  const Body = bodies[step];

  // Double tap: all steps have their button in the same place, so ignore taps for a moment after each step.
  const [settledStep, setSettledStep] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return (
    <>
      <View
        aria-live="polite"
        style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap4, sharedLayoutStyles.mb12]}
      >
        <Typography size={14}>{formatString(calculatorTO.step, step + 1, STEPS_COUNT)}</Typography>
        <Typography accessibilityRole="header" size={18} fontWeight={600} style={sharedLayoutStyles.mb4}>
          {calculatorTO.stepTitles[step]}
        </Typography>
        <Stepper step={step} stepsCount={STEPS_COUNT} />
      </View>
      <View style={sharedLayoutStyles.flex}>
        <Body setNextStep={setNextStep} />
        {settledStep !== step && (
          <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} />
        )}
      </View>
    </>
  );
}
