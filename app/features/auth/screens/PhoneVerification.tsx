import { useEffect, useEffectEvent, useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { Typography } from '@/ui/kit/basics/Typography';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { OwnerCheck } from '../pin/OwnerCheck';
import type { AuthRouteParams } from '../routeParams';
import { CODE_LENGTH, CodeFieldWithCar } from '../verification/CodeFieldWithCar';
import { ResendCodeButton } from '../verification/ResendCodeButton';
import { useCodeCheck } from '../verification/useCodeCheck';
import { useVerificationFlow } from '../verification/useVerificationFlow';
import { explainSending } from '../verification/verificationErrors';

export function PhoneVerification() {
  const purpose = useRouteParams('PhoneVerification');
  const { title } = useLocale().translations.profile.phoneChange;
  return (
    // A stranger who changes the phone could then also reset the password.
    <OwnerCheck isNeeded={purpose.type === 'phone-change'} title={title}>
      <CodeCheck purpose={purpose} />
    </OwnerCheck>
  );
}

function CodeCheck({ purpose }: { purpose: AuthRouteParams['PhoneVerification'] }) {
  const { auth, profile } = useLocale().translations;
  const { codeExpired, codeSentTo, codeTransport, title, typeCodeFrom, code: label } = auth.recoverAccess;
  const showError = useErrorToast();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const { sentCode, lastSentAt, isExpired, isSending, sendAgain, clearCode } = useVerificationFlow({
    purpose,
    onFailure: (failure) => {
      const { toast, line } = explainSending(failure);
      showError(toast);
      setError(line);
    },
  });
  const { isChecking, check } = useCodeCheck({ purpose, onAccepted: clearCode, onRefused: setError });

  const checkUnlessSending = (entered: string) => {
    if (sentCode && !isSending) void check(sentCode.flowId, entered);
  };
  const submit = (entered: string) => {
    setError(sentCode || isSending ? '' : codeExpired);
    checkUnlessSending(entered);
  };
  // The SMS can arrive before the response that contains its flow. Its code is checked after the response.
  const checkEarlyCode = useEffectEvent(() => {
    if (code.length === CODE_LENGTH) checkUnlessSending(code);
  });
  useEffect(() => checkEarlyCode(), [isSending]);
  const resend = () => {
    setError('');
    setCode('');
    sendAgain();
  };

  const titles = { login: '', 'recover-access': title, 'phone-change': profile.phoneChange.title };
  const transport = lookUp(codeTransport, sentCode?.codeTransport) ?? codeTransport.sms;

  return (
    <FullScreenBackLayout
      title={titles[purpose.type]}
      contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap8]}
      testID="PHONE_VERIFICATION"
    >
      <Typography>
        {/* On its own line, because a phone number could be wrapped at its hyphens. */}
        {sentCode?.sentTo ? `${codeSentTo}\n${sentCode.sentTo}.\n` : ''}
        {`${typeCodeFrom} ${transport}`}
      </Typography>
      <CodeFieldWithCar
        value={code}
        setValue={setCode}
        label={label}
        isLoading={isChecking}
        isError={!!error || isExpired}
        autoComplete="one-time-code"
        onSubmit={submit}
      />
      <ResendCodeButton
        issuedAt={lastSentAt}
        isResending={isSending}
        isSubmitting={isChecking}
        resendCode={resend}
      />
      <ErrorMessage size={12} message={isExpired ? codeExpired : undefined} />
      <ErrorMessage size={12} message={error} />
    </FullScreenBackLayout>
  );
}
