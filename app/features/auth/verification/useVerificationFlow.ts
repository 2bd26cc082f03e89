import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import type { VerificationFlowInfo } from '@/services/auth/identity/identityTypes';
import { clearSentCode, getVerificationFlowQueryOptions } from '@/services/auth/signIn/loginQueries';
import { CODE_SENDING_TIMEOUT } from '@/services/constants/protocol';
import { aLogger } from '@/services/logger/aLogger';

import type { AuthRouteParams } from '../routeParams';
import { getSecondsToWait } from './verificationErrors';

type SentCode = VerificationFlowInfo & {
  /** Milliseconds since 1970. Never in the future, even if the device's clock is behind the server's. */
  sentAt: number;
  /** Milliseconds since 1970 by the device's clock. */
  endsAt: number;
};

interface Options {
  purpose: AuthRouteParams['PhoneVerification'];
  onFailure: (failure: unknown) => void;
}

/**
 * Sends a code when the screen opens, unless the last one is still valid. The code's data is also kept in the state,
 * because the sign-in that follows clears the query cache.
 */
export function useVerificationFlow({ purpose, onFailure }: Options) {
  const client = useQueryClient();
  const isPhoneChange = purpose.type === 'phone-change';
  const options = getVerificationFlowQueryOptions(
    isPhoneChange ? purpose.phone : purpose.userId,
    isPhoneChange,
  );
  const [sentCode, setSentCode] = useState<SentCode>();
  const [lastSentAt, setLastSentAt] = useState<number>();
  const [isExpired, setIsExpired] = useState(false);

  const { mutate: send, isPending } = useMutation({
    mutationFn: async ({ isResend }: { isResend: boolean }): Promise<SentCode> => {
      const flow = await client.fetchQuery(isResend ? { ...options, staleTime: 0 } : options);
      const receivedAt = client.getQueryState(options.queryKey)?.dataUpdatedAt || Date.now();
      const issuedAt = Date.parse(flow.issuedAt);
      const endsAt = receivedAt + Date.parse(flow.expiresAt) - issuedAt;
      return { ...flow, sentAt: Math.min(issuedAt, receivedAt), endsAt };
    },
    onSuccess: (code) => {
      setSentCode(code);
      setLastSentAt(code.sentAt);
      setIsExpired(false);
    },
    onError: (cause) => {
      const subject = isPhoneChange ? 'change' : 'verification';
      aLogger.debugError(new Error(`Error while trying to initiate phone ${subject}`, { cause }));
      const seconds = getSecondsToWait(cause);
      if (seconds) setLastSentAt(Date.now() - (CODE_SENDING_TIMEOUT - seconds) * 1000);
      onFailure(cause);
    },
  });
  useEffect(() => send({ isResend: false }), [send]);

  const endsAt = sentCode?.endsAt;
  useEffect(() => {
    if (!endsAt) return undefined;
    const timer = setTimeout(() => setIsExpired(true), endsAt - Date.now());
    return () => clearTimeout(timer);
  }, [endsAt]);

  return {
    sentCode,
    /** Milliseconds since 1970. Also set if another device or an earlier start of the app has requested the code. */
    lastSentAt,
    isExpired,
    isSending: isPending,
    sendAgain: () => send({ isResend: true }),
    /** Call it after a code was accepted: each code works only once. */
    clearCode: () => {
      clearSentCode();
      client.removeQueries({ queryKey: options.queryKey });
    },
  };
}
