import { useLocale } from '@/services/locale/useLocale';

import { ButtonStyleVariantEnum } from './buttonStyleVariants';
import { ButtonWithText } from './ButtonWithText';

interface StepButtonsProps {
  /** Starts at 0. */
  step: number;
  stepsCount: number;
  onStep: (step: number) => void;
  onFinish: () => void;
}

/**
 * The buttons of a guide with several steps; the last step has a button to finish. They are laid out in the caller's
 * column.
 */
export function StepButtons({ step, stepsCount, onStep, onFinish }: StepButtonsProps) {
  const { common } = useLocale().translations;
  const isLast = step === stepsCount - 1;
  return (
    <>
      <ButtonWithText
        text={isLast ? common.close : common.continue}
        onPress={isLast ? onFinish : () => onStep(step + 1)}
      />
      {step > 0 && (
        <ButtonWithText
          text={common.back}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          onPress={() => onStep(step - 1)}
        />
      )}
    </>
  );
}
