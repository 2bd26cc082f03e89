import { FormProvider, useFormState } from 'react-hook-form';

import { isSubmittable } from '@/features/auth/signIn/isSubmittable';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';

import { PersonalDataConfig } from '../fields/PersonalDataConfig';
import { getIdentityValues, getProfileValues, type PersonalValues } from '../fields/personalValues';
import { pickChanged } from '../fields/pickChanged';
import { ProfilePhotoField } from '../fields/ProfilePhotoField';
import { getPersonalSaveError } from '../fields/saveErrors';
import { UnloadedRecordsNotice } from '../fields/UnloadedRecordsNotice';
import { usePersonalWrites } from '../fields/usePersonalWrites';
import { useRecordForm } from '../fields/useRecordForm';
import { useProfileQuery } from '../queries';
import { CommunityOnboardingAvatarPicker } from './CommunityOnboardingAvatarPicker';
import { useSetNextSetupAccountStep } from './useSetNextSetupAccountStep';

export function SetupAccountPersonalStep() {
  const { common } = useLocale().translations;
  const { isAuth, userData } = useAuth();
  const query = useProfileQuery({ enabled: !!isAuth });
  const { data: profile } = query;
  const writePersonalData = usePersonalWrites(profile);
  const openNextStep = useSetNextSetupAccountStep();

  const { form, send, isSending } = useRecordForm<PersonalValues>({
    empty: { ...getIdentityValues(), ...getProfileValues() },
    records: [userData && getIdentityValues(userData.ext), profile && getProfileValues(profile)],
    save: (values, stored) => Promise.all(writePersonalData(pickChanged(values, stored))),
    onSaved: openNextStep,
    onError: (cause, { setError }) => {
      aLogger.warn(new Error('Warning: caused error on saving user data', { cause }));
      setError(...getPersonalSaveError(cause), { shouldFocus: true });
    },
  });
  const formState = useFormState({ control: form.control });
  const { isDirty } = formState;
  const isValid = isSubmittable(formState);

  // Not `isLoading` alone: a retry after an error must not hide the form.
  if (query.isLoading && !query.isFetched) return listStateLoader;
  return (
    <FormProvider {...form}>
      <UnloadedRecordsNotice queries={[query]} />
      <PersonalDataConfig />
      <ProfilePhotoField
        profile={profile}
        renderComponent={({ uri }) => <CommunityOnboardingAvatarPicker file={uri} />}
      />
      <RootErrorMessage size={12} />
      <TypographicButton isLoading={isSending} isDisabled={!isValid || !isDirty || isSending} onClick={send}>
        {common.continue}
      </TypographicButton>
    </FormProvider>
  );
}
