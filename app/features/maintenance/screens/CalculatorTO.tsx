/*
 * Runs the maintenance cost calculator as a wizard. The form lives here, above the stepper, so the
 * entered values survive a change of step. The current step is local state that moves within the
 * first and the last step, and the header button and the Android back button share one way back.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';

import { getCalculatorDefaultValues } from '../calculator/calculatorForm';
import { CalculatorTOStepper } from '../calculator/CalculatorTOStepper';
import { CalculatorTOStepsEnum, lastCalculatorTOStep } from '../calculator/steps';

/** The maintenance cost calculator: seven steps that share one form. */
export function CalculatorTO() {
  const { calculatorTO } = useLocale().translations;
  const { userData } = useAuth();
  // The user's data only prefills the form: `useForm` takes the default values on the first
  // render.
  const form = useForm({ defaultValues: getCalculatorDefaultValues(userData?.ext), mode: 'onChange' });
  const [step, setStep] = useState(CalculatorTOStepsEnum.ModelSelection);
  const isFocused = useIsFocused();

  const isFirst = step === CalculatorTOStepsEnum.ModelSelection;
  // Moves on only if the step is still the one that was rendered. Two quick taps on step 2 give 3
  // and then stay at 3, so no step is skipped.
  const setNextStep = () =>
    setStep((present) => (present === step ? Math.min(step + 1, lastCalculatorTOStep) : present));
  // Returning true marks the Android back press as handled.
  const stepBack = () => {
    setStep((present) => Math.max(present - 1, CalculatorTOStepsEnum.ModelSelection));
    return true;
  };
  // On the first step, or while another screen is on top, the back button keeps its normal effect.
  usePreventAndroidBackButton(stepBack, isFocused && !isFirst);

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      title={calculatorTO.title}
      testID="CALCULATOR_TO_SCREEN"
      onBackClick={isFirst ? undefined : stepBack}
    >
      <FormProvider {...form}>
        <CalculatorTOStepper step={step} setNextStep={setNextStep} />
      </FormProvider>
    </FullScreenBackLayout>
  );
}
