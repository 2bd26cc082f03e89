import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import type { VerificationFlowInfo } from '@/services/auth/identity/identityTypes';
import { clearSentCode, getVerificationFlowQueryOptions } from '@/services/auth/signIn/loginQueries';
import { CODE_SENDING_TIMEOUT } from '@/services/constants/protocol';
import { aLogger } from '@/services/logger/aLogger';

import type { AuthRouteParams } from '../routeParams';
import { getSecondsToWait } from './verificationErrors';

type SentCode = VerificationFlowInfo & {
  /** Milliseconds since 1970 by this device, however far its clock is behind the service's. */
  sentAt: number;
  /** Likewise by this device. */
  endsAt: number;
};

interface Options {
  purpose: AuthRouteParams['PhoneVerification'];
  onFailure: (failure: unknown) => void;
}

/**
 * The code that was sent last. Opening the screen sends one, unless the last one still serves. The screen
 * keeps showing what it knows of the code when the cache has been cleared by the sign-in that follows.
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
    mutationFn: async ({ isNewWanted }: { isNewWanted: boolean }): Promise<SentCode> => {
      const flow = await client.fetchQuery(isNewWanted ? { ...options, staleTime: 0 } : options);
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
  useEffect(() => send({ isNewWanted: false }), [send]);

  const endsAt = sentCode?.endsAt;
  useEffect(() => {
    if (!endsAt) return undefined;
    const timer = setTimeout(() => setIsExpired(true), endsAt - Date.now());
    return () => clearTimeout(timer);
  }, [endsAt]);

  return {
    sentCode,
    /** Milliseconds since 1970. Known also when another device or an earlier start of the app requested the code. */
    lastSentAt,
    isExpired,
    isSending: isPending,
    sendAgain: (onSent: () => void) => send({ isNewWanted: true }, { onSuccess: onSent }),
    /** A code serves once. */
    forget: () => {
      clearSentCode();
      client.removeQueries({ queryKey: options.queryKey });
    },
  };
}
