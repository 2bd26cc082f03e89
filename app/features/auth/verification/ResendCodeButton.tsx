import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { CODE_SENDING_TIMEOUT } from '@/services/constants/protocol';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';

import { formatSeconds } from './verificationErrors';

interface ResendCodeButtonProps {
  /** Milliseconds since 1970; none while no code has been sent. */
  issuedAt?: number;
  isResending: boolean;
  isSubmitting: boolean;
  resendCode: () => void;
}

/** Asks for a new code; the service sends one a minute. */
export function ResendCodeButton({ issuedAt, isResending, isSubmitting, resendCode }: ResendCodeButtonProps) {
  const { auth, formatString } = useLocale().translations;
  const { resend, resendAfter, resending } = auth.recoverAccess;
  const seconds = useSecondsLeft(issuedAt);
  const isClosed = seconds > 0 || isSubmitting;

  const waitingLabel = seconds > 0 ? formatString(resendAfter, formatSeconds(seconds)) : resend;
  return (
    <StyledTouchableOpacity
      disabled={isClosed || isResending}
      hitSlop={UXTapZone}
      style={styles.button}
      onPress={resendCode}
    >
      <Typography textAlign="center" colorVariant={isClosed ? 'secondary500' : 'primary400'}>
        {isResending ? resending : waitingLabel}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/** By the clock, not by the ticks: these rest while the app is away. */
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
