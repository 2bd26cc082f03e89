import { useState } from 'react';

import { useLatestCheck } from '@/services/query/useLatestCheck';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { InputBaseProps } from './fieldTypes';
import { InputBase } from './InputBase';

/** A promo code that is checked when the user stops typing. Responses for an earlier text are ignored. */
export function usePromoCode<Result>(check: (code: string) => Promise<Result>) {
  const [text, setText] = useState('');
  const { checkDebounced, getOutcome, discard, getState } = useLatestCheck(check);
  const state = getState(text);

  const onChange = (code: string) => {
    setText(code);
    if (code) checkDebounced(code);
    else discard();
  };

  return {
    text,
    /** Undefined while the field is empty. */
    state,
    /** For the submit button: resolves to the result of the finished or running check. Repeats a failed check. */
    whenChecked: async () => (text ? getOutcome(text) : undefined),
    fieldProps: { value: text, onChange, isChecking: state?.status === 'checking' },
  };
}

export interface PromoCodeFieldProps extends InputBaseProps {
  isChecking: boolean;
  /** The benefit of an accepted code. */
  success?: string;
}

/** A field for a code that shows the result of the check in red or green. */
export function PromoCodeField({ isChecking, success, error, ...field }: PromoCodeFieldProps) {
  const { green200, red300 } = useAppTheme();
  const color = error ? red300 : success && green200;
  const mark = !error && !!success && <Typography icon={IconEnum.Check} size={20} color={green200} />;

  return (
    <InputBase
      autoCapitalize="characters"
      autoCorrect={false}
      testID="PROMO_CODE_INPUT"
      {...field}
      {...(color && { borderColor: color, errorStyle: { color } })}
      error={error}
      description={success}
      customIcon={isChecking ? <ActivityIndicator size={24} colorVariant="primary400" /> : mark}
    />
  );
}
