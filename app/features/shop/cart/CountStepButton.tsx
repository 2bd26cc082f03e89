/*
 * Provides the plus and minus buttons of a count, and the hook that runs their steps. The owner of
 * the count calls the hook once and hands its result to both buttons. A press goes through `take`
 * to the owner's `change`, and `pending` then tells each button whether to show a spinner or just
 * to be disabled.
 */
import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { type Insets, type StyleProp, View, type ViewStyle } from 'react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

type Step = 1 | -1;

/** Allows one change of the count at a time. `pending` is the running step, or 0. */
export function useCountSteps(change: (step: Step) => Promise<void>, refreshes?: readonly QueryKey[]) {
  // The initial 1 is never seen: `pending` stays 0 until a step is being sent.
  const [lastStep, setLastStep] = useState<Step>(1);
  const { send, isSending } = useSend(
    (step: Step) => {
      // The step is recorded before the change starts, so the spinner appears in the pressed
      // button.
      setLastStep(step);
      return change(step);
    },
    { refreshes },
  );
  // After a minus, `pending` is -1 while the request runs and returns to 0 when it ends, also
  // after a failure.
  return { pending: isSending ? lastStep : 0, take: (step: Step) => void send(step) };
}

interface CountStepButtonProps {
  step: Step;
  steps: ReturnType<typeof useCountSteps>;
  isAtLimit?: boolean;
  glyphSize: 20 | 24;
  hitSlop?: Insets;
  style: StyleProp<ViewStyle>;
}

/**
 * Any pending step disables the button, but only an equal one shows the spinner: with `pending` at
 * -1, plus keeps its icon. The limit also greys the icon, whereas a running step does not.
 */
export function CountStepButton({ step, steps, isAtLimit, glyphSize, hitSlop, style }: CountStepButtonProps) {
  const isPlus = step > 0;
  return (
    <StyledTouchableOpacity
      testID={isPlus ? 'PLUS_BUTTON' : 'MINUS_BUTTON'}
      accessibilityLabel={localizedStrings.screenReader[isPlus ? 'increase' : 'decrease']}
      disabled={!!steps.pending || isAtLimit}
      hitSlop={hitSlop}
      onPress={() => steps.take(step)}
    >
      <View style={[sharedLayoutStyles.center, style]}>
        {steps.pending === step ? (
          <ActivityIndicator size={glyphSize} colorVariant="primary400" />
        ) : (
          <Typography
            icon={isPlus ? IconEnum.Plus : IconEnum.Minus}
            size={glyphSize}
            colorVariant={isAtLimit ? 'SecondaryText' : 'primary400'}
          />
        )}
      </View>
    </StyledTouchableOpacity>
  );
}
