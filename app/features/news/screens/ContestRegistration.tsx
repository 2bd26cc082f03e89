/*
 * Lets a user apply for the contest in the route. The last name and the phone can come from the
 * user's data, and the other values are entered by hand. A valid form goes through `useSend` to
 * `sendApplication`, which tracks the attempt and saves the application. Success closes the screen
 * and shows a toast, while a failure keeps the form open and becomes its root error.
 */
import { useForm } from 'react-hook-form';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { ContestsApi } from '@/services/backend/registry/users';
import { linkValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { FormField } from '@/ui/kit/forms/FormField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { useUserField } from '@/ui/kit/forms/useUserField';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getContestByIdQueryKey } from '../contestQueries';

const mockCarOptions = [
  { name: 'X16', id: '1' },
  { name: 'Y25', id: '2' },
];

/**
 * The values while the form is being filled in. Null means that no model or dealer has been chosen
 * yet, and validation has to reject it before `sendApplication` runs.
 */
interface Application {
  lastName: string;
  phoneNumber: string;
  /**
   * Holds the whole option, because the request needs it. The dropdown works with ids, so the form
   * passes it `field.value?.id`, or null if nothing is chosen.
   */
  carModel: (typeof mockCarOptions)[number] | null;
  location: ExternalDealerResponse | null;
  linkToPost: string;
  /**
   * Belongs to the form only. `sendApplication` does not copy it into the request.
   */
  agree: boolean;
}

/**
 * No field starts as undefined, so the inputs are controlled from the first render. The two null
 * fields count as empty for the required rule.
 */
const defaultValues: Application = {
  lastName: '',
  phoneNumber: '',
  carModel: null,
  location: null,
  linkToPost: '',
  agree: false,
};

/**
 * `!` is safe: the form's validation requires a model and a dealer. A user can apply only once for a contest, so an
 * existing application is the one that was just sent.
 */
function sendApplication(
  contestId: string,
  { lastName, phoneNumber, linkToPost, location, carModel }: Application,
) {
  // The fields are picked one by one, which keeps `agree` out of the request. The dealer is split
  // in two: a location with the id 7 and the code 12 gives `dealerId` 7 and `dealerPointId` 12.
  const data = {
    lastName,
    phoneNumber,
    linkToPost,
    dealerPointId: location!.code,
    dealerId: location!.id,
    carModel: carModel!,
  };
  // Sent before the request, so attempts that fail are counted too.
  void trackAnalyticsEvent(AnalyticsFormEnum.ContestRegistration, { data });
  // The first callback saves the application. The second reads the contest again and returns its
  // first application, or undefined if the list is missing or empty.
  return makeOnce<unknown>(
    () => ContestsApi.contestControllerSaveContestApplication(contestId, { data }),
    async () => readRecord(await ContestsApi.contestControllerFind(contestId)).applications?.[0],
  );
}

export function ContestRegistrationScreen() {
  const { about, auth, common, contests, errorBoundary, manual, profile, request } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { id } = useRouteParams('ContestRegistration');
  // Undefined if there is no user data. The form still works then, and the user types the name and
  // the phone.
  const user = useAuth().userData?.ext;
  const showSuccess = useSuccessToast();
  const { close } = useSafeNavigation();

  // The button is disabled while the form is invalid. If validation waited for the first submit,
  // which is the default mode, the user could not press the button to find out which field is
  // wrong. With `onChange`, the errors appear during input.
  const { control, formState, handleSubmit, setError, setValue, trigger } = useForm({
    defaultValues,
    mode: 'onChange',
  });
  useUserField(setValue, 'lastName', user?.last_name);
  useUserField(setValue, 'phoneNumber', user?.phone);

  // The contest id is part of the key: contests 5 and 6 give `contest 5` and `contest 6`, while
  // another attempt for the same contest gives the same key. The query of this contest is listed
  // under `refreshes` because its data includes the applications, which a successful send changes.
  const { send, isSending } = useSend((values: Application) => sendApplication(String(id), values), {
    once: { getKey: () => `contest ${id}` },
    refreshes: [getContestByIdQueryKey(id)],
    onSuccess: () => {
      close();
      showSuccess(request.success.text);
    },
    onFailure: (cause) => {
      // The original failure is kept as `cause`, so the log has both the context and the reason.
      aLogger.error(new Error('Error when entering the contest', { cause }));
      // `root` belongs to no field, so `RootErrorMessage` displays it. The message has a general
      // title on its first line and the reason on the second.
      setError('root', { message: `${errorBoundary.title}\n${getFailureText(cause)}` });
      // A root error makes the form invalid, which disables the button. Validate again to enable it.
      void trigger();
    },
  });

  // `handleSubmit` returns a function, hence the extra `()` in `onPress`. It calls `send` only
  // with values that passed validation, and the `!` operators in `sendApplication` depend on that.
  // The button is also disabled during sending, so a second tap does not submit again.
  return (
    <FullScreenBackLayout
      testID="CONTEST_REGISTRATION"
      renderTopBar={<HeaderWithBackButton text={contests.registration} />}
    >
      <ScrollViewContainer isFlex contentContainerStyle={[paddingBottom, sharedLayoutStyles.gap16]}>
        <FormField
          control={control}
          name="lastName"
          rules={requiredValidationRule}
          label={profile.lastName}
          autoCapitalize="words"
        />
        <FormField control={control} name="phoneNumber" label={auth.labels.phone} {...phoneFieldSettings} />
        <FormField
          control={control}
          name="carModel"
          rules={requiredValidationRule}
          label={manual.model}
          placeholder={common.selectItem}
          renderControl={(field) => (
            <Dropdown
              {...field}
              value={field.value?.id ?? null}
              options={mockCarOptions}
              valueField="id"
              labelField="name"
            />
          )}
        />
        <LegacyController
          showsError
          control={control}
          name="location"
          rules={requiredValidationRule}
          component={(field) => <ChooseDealerInput {...field} />}
        />
        <FormField
          control={control}
          name="linkToPost"
          rules={linkValidationRule}
          label={contests.linkToPost}
          multiline
          isFixedHeight={false}
          isMaxHeight
          autoCorrect={false}
          maxLength={1000}
        />
        <Spacer />
        <RootErrorMessage control={control} />
        <ConsentField control={control} name="agree" />
        <ButtonWithText
          text={about.send}
          isLoading={isSending}
          disabled={!formState.isValid || isSending}
          onPress={() => void handleSubmit((values) => send(values))()}
        />
      </ScrollViewContainer>
    </FullScreenBackLayout>
  );
}
