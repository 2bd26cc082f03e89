/*
 * Shows a form with the owner's name parts and a phone, and sends it as one bulk request for the
 * cars chosen on the previous screen. The route supplies `isAll` and the VIN list, which go into
 * the request unchanged, while the form supplies the payload. A press of the button validates the
 * fields first, and only valid values reach `send`. The job that comes back is announced, and then
 * the user returns to the garage.
 */
import { useForm } from 'react-hook-form';

import type { BulkActivateVidodDto } from '@/api/users/UserBulkFormsApi';
import { useAnnounceJob } from '@/features/garage/jobs/useAnnounceJob';
import { navigateTo } from '@/navigation/navigationRef';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { UserBulkFormsApi } from '@/services/backend/registry/users';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';

import { getOwnerValues } from '../roadAssistance/forms/formValues';
import { useNameFields } from '../roadAssistance/forms/useNameFields';

/** Orders road assistance cards for many cars. The backend does this in a background job. */
export function VidodCardsActivationScreen() {
  const { isAll, vinList: items } = useRouteParams('VidodCardsActivation');
  const { alerts, myGarage, auth, common, jobs } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { userData } = useAuth();
  const { returnTo } = useSafeNavigation();
  const announceJob = useAnnounceJob();
  const names = useNameFields();
  // The button below depends on `isValid`, so validation has to run on each change and not just on
  // submit. The default values are taken at the first render: a later change of `userData` does
  // not refill the fields.
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: getOwnerValues(userData),
  });

  const { send, isSending } = useSend(
    (payload: BulkActivateVidodDto['payload']) =>
      makeOnce(async () =>
        readRecord(await UserBulkFormsApi.bulkFormsControllerActivateVidod({ isAll, items, payload })),
      ),
    {
      once: {
        // The VINs are joined with commas, so the list A, B gives "cards A,B". The order counts:
        // B, A gives another key.
        getKey: () => `cards ${items.join()}`,
        getWay: () => ({
          title: alerts.sentRequests.cards,
          hyperText: jobs.title,
          onHyperTextPress: () => navigateTo('JobsList'),
        }),
      },
      // `job` is the record that `readRecord` took from the response.
      onSuccess: (job) => {
        announceJob(job);
        returnTo('Garage');
      },
    },
  );

  return (
    <FullScreenBackLayout
      testID="VIDOD_CARDS_ACTIVATION"
      title={myGarage.roadsideAssistance}
      useKeyboardAwareScrollView
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
    >
      <FormField control={control} {...names.firstName} />
      <FormField control={control} {...names.lastName} />
      <FormField control={control} {...names.middleName} />
      <FormField hasStar control={control} name="phone" label={auth.labels.phone} {...phoneFieldSettings} />
      <Spacer />
      <ButtonWithText
        text={common.connect}
        isLoading={isSending}
        disabled={!formState.isValid}
        onPress={() => void handleSubmit((values) => send(values))()}
      />
    </FullScreenBackLayout>
  );
}
