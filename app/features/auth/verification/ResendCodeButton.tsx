import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { CODE_SENDING_TIMEOUT } from '@/services/constants/protocol';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';

import { formatSeconds } from './verificationErrors';

interface ResendCodeButtonProps {
  /** Milliseconds since 1970; undefined until a code was sent. */
  issuedAt?: number;
  isResending: boolean;
  isSubmitting: boolean;
  resendCode: () => void;
}

/** Disabled for a minute after each code: the service does not send the next one earlier. */
export function ResendCodeButton({ issuedAt, isResending, isSubmitting, resendCode }: ResendCodeButtonProps) {
  const { auth, formatString } = useLocale().translations;
  const { resend, resendAfter, resending } = auth.recoverAccess;
  const seconds = useSecondsLeft(issuedAt);
  const isDisabled = seconds > 0 || isSubmitting;

  const waitingLabel = seconds > 0 ? formatString(resendAfter, formatSeconds(seconds)) : resend;
  return (
    <StyledTouchableOpacity
      disabled={isDisabled || isResending}
      hitSlop={UXTapZone}
      style={styles.button}
      onPress={resendCode}
    >
      <Typography textAlign="center" colorVariant={isDisabled ? 'secondary500' : 'primary400'}>
        {isResending ? resending : waitingLabel}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/** Calculated from the clock, because timers are paused while the app is in the background. */
function useSecondsLeft(issuedAt = 0): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() >= issuedAt + CODE_SENDING_TIMEOUT * 1000) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [issuedAt]);

  const passed = Math.floor((now - issuedAt) / 1000);
  return CODE_SENDING_TIMEOUT - Math.min(Math.max(passed, 0), CODE_SENDING_TIMEOUT);
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: 15 } });
