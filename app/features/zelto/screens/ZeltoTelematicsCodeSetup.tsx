import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { OwnerCheck } from '@/features/auth/pin/OwnerCheck';
import { CodeFieldWithCar } from '@/features/auth/verification/CodeFieldWithCar';
import { navigateTo } from '@/navigation/navigationRef';
import { useRouteParams } from '@/navigation/useAppNavigation';
import type { LocalizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';

import { getCodeErrorText } from '../accessCode/getCodeErrorText';
import { useCodePurposes } from '../accessCode/useCodePurposes';
import type { ZeltoTelematicsCodeSetupType } from '../routeParams';

/** Purposes that set a new access code. They need a check of the owner, as the code can start the engine. */
const purposesWithNewCode: readonly ZeltoTelematicsCodeSetupType['type'][] = [
  'activation',
  'bulk-mode',
  'change-code',
];

function getHeadings(
  { codeSetup, settings }: LocalizedStrings['telematics'],
  type: ZeltoTelematicsCodeSetupType['type'],
) {
  if (type === 'unbind') return { title: settings.unbindTitle, description: settings.unbindDescr };
  return type === 'verify'
    ? codeSetup['by-type'].verify
    : { title: codeSetup.title, description: codeSetup.hint };
}

/** When the screen is closed without a code, `askForAccessCode` rejects the waiting command. */
export function ZeltoTelematicsCodeSetup() {
  const purpose = useRouteParams('ZeltoTelematicsCodeSetup');
  const { title } = useLocale().translations.telematics.codeSetup;
  return (
    // Replaces entering the old code, which owners forget.
    <OwnerCheck isNeeded={purposesWithNewCode.includes(purpose.type)} title={title}>
      <AccessCode purpose={purpose} />
    </OwnerCheck>
  );
}

function AccessCode({ purpose }: { purpose: ZeltoTelematicsCodeSetupType }) {
  const { alerts, telematics } = useLocale().translations;
  const { title, description } = getHeadings(telematics, purpose.type);
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const perform = useCodePurposes()[purpose.type];
  const { send, isSending } = useSend(
    (password: string) => {
      setError('');
      return perform(password, purpose as never);
    },
    {
      once:
        purpose.type === 'share-access'
          ? {
              getKey: () => `access ${purpose.vin} ${purpose.form.phone}`,
              getWay: () => ({
                title: alerts.sentRequests.sharedAccess,
                hyperText: alerts.sentRequests.usersWithAccess,
                onHyperTextPress: () => navigateTo('ZeltoTelematicsShareList'),
              }),
            }
          : undefined,
      onFailure: (failure) => setError(getCodeErrorText(failure)),
    },
  );

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      contentContainerStyle={paddingBottomHorizontal}
      renderTopBar={<HeaderWithBackButton text={title} />}
      testID="ZELTO_CODE_SETUP"
    >
      <Typography textAlign="center" colorVariant="SecondaryText" style={styles.hint}>
        {description}
      </Typography>
      <CodeFieldWithCar
        label={telematics.codeSetup.code}
        value={code}
        setValue={setCode}
        autoComplete="off"
        isLoading={isSending}
        isError={!!error}
        onSubmit={(password) => void send(password)}
      />
      <ErrorMessage message={error} size={12} style={styles.error} />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 32, marginBottom: 48 }, error: { marginTop: 5 } });
