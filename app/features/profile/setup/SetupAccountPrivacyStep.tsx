import { FormProvider } from 'react-hook-form';

import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';

import { useCommunityStep } from './useCommunityStep';
import { CommunityPrivacyConfig } from '../fields/CommunityPrivacyConfig';
import { getPrivacyType } from '../fields/communityValues';

export function SetupAccountPrivacyStep() {
  const { common } = useLocale().translations;
  const { isAuth, userData } = useAuth();
  const { data: member, isLoading } = useMyCommunityProfileQuery({ enabled: !!isAuth });
  const { form, send, isSending } = useCommunityStep({
    empty: { privacyType: getPrivacyType() },
    records: [member && { privacyType: getPrivacyType(member) }],
    getUpdate: (values) => values,
  });

  if (isLoading) return listStateLoader;
  return (
    <FormProvider {...form}>
      <CommunityPrivacyConfig
        name="privacyType"
        firstName={userData?.ext?.first_name}
        lastName={userData?.ext?.last_name}
      />
      <Spacer />
      <RootErrorMessage size={12} />
      <TypographicButton isLoading={isSending} isDisabled={isSending} onClick={send}>
        {common.continue}
      </TypographicButton>
    </FormProvider>
  );
}
