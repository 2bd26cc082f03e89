/*
 * Gives another person access to the car, or changes an access that already exists. The outer
 * component waits for the shareable features and then mounts the form, which takes its default
 * values from them and from the route params. The phone field drives a user look-up that writes
 * its result into the form's `user` value. On submit the look-up runs once more, the form is
 * validated, and the save hook either updates the existing access or passes the form on to the
 * code screen.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ScrollView } from 'react-native';

import type { ZeltoShareableFeature } from '@/api/telematics/zeltoSharingRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { CarNotConnected } from '../lists/CarNotConnected';
import { EditorFooter } from '../lists/EditorFooter';
import { ZeltoTelematicsListEmpty } from '../lists/ZeltoTelematicsListEmpty';
import { getZeltoTelematicsSharedQueryKey, useShareAccessFeaturesQuery } from '../sharing/queries';
import { FeatureFields, PeriodFields, UserField } from '../sharing/ShareAccessFields';
import {
  getShareAccessDefaultValues,
  getSharedPermissionsFromForm,
  type ShareAccessForm,
} from '../sharing/shareAccessForm';
import { isSamePhone, useUserLookUp } from '../sharing/useUserLookUp';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

export function ZeltoTelematicsShareEdit() {
  const { telematics } = useLocale().translations;
  const { title, editTitle } = telematics.shareAccess.edit;
  // An `item` in the params means that an existing access is edited. The share list opens this
  // route without params to add one, hence the optional chaining.
  const isChange = !!useRouteParams('ZeltoTelematicsShareEdit')?.item;
  // `isEmpty` is fixed to false below, so a loaded list with no features still counts as a result
  // and opens the form.
  const features = useShareAccessFeaturesQuery();

  return (
    <FullScreenBackLayout
      testID="SHARE_ACCESS"
      renderTopBar={<HeaderWithBackButton text={isChange ? editTitle : title} />}
    >
      {/* Wait for the features: saving without them would revoke all. The `key` resets the form if they change. */}
      <QueryView
        query={features}
        loading={<ZeltoTelematicsListEmpty isLoading />}
        empty={<CarNotConnected />}
        isEmpty={() => false}
      >
        {(list) => <AccessForm key={JSON.stringify(list)} features={list} />}
      </QueryView>
    </FullScreenBackLayout>
  );
}

function AccessForm({ features }: { features: ZeltoShareableFeature[] }) {
  const { auth, common, telematics } = useLocale().translations;
  const { contentAboveFooter } = useZeltoTelematicsSharedStyles();
  // `item` is the access being edited and `user` an optional person to start with. Both are
  // missing when a new access is added from the share list.
  const { item, user } = useRouteParams('ZeltoTelematicsShareEdit') ?? {};
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const save = useSaveAccess();

  // `useForm` reads its default values only when it mounts. A changed feature list would therefore
  // not reach the fields of a mounted form, which is why the parent remounts it.
  const { control, handleSubmit, setValue } = useForm({
    mode: 'onTouched',
    defaultValues: getShareAccessDefaultValues(features, item, user),
  });
  // Watching the phone renders the form again on each change, so the look-up works with the
  // current number. Its result goes into `user`, which has no input of its own here. Validation
  // runs only if someone was found: for `undefined`, `!!found` is false, so clearing the user
  // while a number is being typed does not trigger an error.
  const lookUp = useUserLookUp(useWatch({ control, name: 'phone' }), (found) =>
    setValue('user', found, { shouldDirty: true, shouldTouch: true, shouldValidate: !!found }),
  );
  // An effect event sees the `lookUp` of the latest render without being a dependency of the
  // effect. Listing `lookUp` as a dependency could start a search after each render that creates a
  // new object.
  const searchAtStart = useEffectEvent(() => void lookUp.searchForUser());
  // Runs once after mounting, so a phone that is already filled in gets its user without any
  // typing.
  useEffect(() => searchAtStart(), []);

  // Wraps the look-up and the save in one operation, so `isSending` covers both and blocks the
  // footer button throughout. `handleSubmit` passes on an error thrown by `save`, so a failed
  // request rejects this function as well.
  const { send, isSending } = useSend(
    async () => {
      // Typing only schedules a search through `searchSoon`, so the stored user may still belong
      // to an earlier number when the button is pressed. This search has to finish before
      // validation, which then reads the updated `user`.
      await lookUp.searchForUser();
      // If validation fails, `save` is not called and the promise still resolves, so the errors
      // stay with the fields and are not reported as a failure.
      await handleSubmit(save)();
    },
    { onFailure: (failure) => showFailure(failure) },
  );

  // The phone is read-only for an existing access, so editing cannot move it to another person.
  // `onChange` comes after the spread settings, so it would win over a handler of the same name in
  // them. `keyboardShouldPersistTaps` lets buttons react to the first tap while the keyboard is
  // open.
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[contentAboveFooter, sharedLayoutStyles.pt16, sharedLayoutStyles.gap12]}
      >
        <FormField
          control={control}
          name="phone"
          label={auth.labels.phone}
          error={lookUp.error}
          readOnly={!!item}
          {...phoneFieldSettings}
          onChange={lookUp.searchSoon}
        />
        <UserField control={control} isSearching={lookUp.isSearching} />
        <PeriodFields control={control} />
        <FeatureFields control={control} features={features} />
      </ScrollView>
      <EditorFooter
        text={item ? common.save : telematics.activation.setupCodeButton}
        icon={item ? undefined : IconEnum.ArrowRight}
        disabled={isSending}
        isLoading={isSending}
        onPress={() => void send()}
      />
    </>
  );
}

/** Saves an edited access directly. For a new one it opens the access code screen, which sends the request. */
function useSaveAccess() {
  const item = useRouteParams('ZeltoTelematicsShareEdit')?.item;
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const client = useQueryClient();
  const navigation = useAppNavigation();
  const { returnTo, whenFocused } = useSafeNavigation();

  return async ({ phone, user, features, startDate, endDate }: ShareAccessForm) => {
    // Stops without a request if there is no active car, no user was found, or the user belongs to
    // another number. If the phone was changed after the last match, `isSamePhone` is false and
    // the access does not go to the previous person.
    if (!vin || !user || !isSamePhone(phone, user.phone)) return;
    // Converts the dates to milliseconds, so `new Date(1000)` becomes 1000. Plain numbers can be
    // kept in route params, and the update request uses the same values.
    const [startTime, endTime] = [startDate.getTime(), endDate.getTime()];

    if (!item) {
      const form = { phone, user, features, startDate: startTime, endDate: endTime };
      // The look-up and validation were awaited before this point, so the user may have left the
      // screen in the meantime. Going through `whenFocused` ties the navigation to this screen
      // having the focus.
      whenFocused(() => navigation.navigate('ZeltoTelematicsCodeSetup', { type: 'share-access', form, vin }));
      return;
    }
    // Only the permissions and the period are sent with the id. The phone and user take part in
    // the check above but are not in the request.
    const change = { id: item.id, authorityList: getSharedPermissionsFromForm(features), startTime, endTime };
    // The response has to pass this check first. If it throws, the lines below are skipped, so the
    // editor stays open with the entered values.
    requireSuccess(
      await ZeltoTelematicsVehicleApi.zeltoVehicleControllerPermissionsUpdate(change),
      'Error on shared access creation',
    );
    // The refresh is not awaited, so returning to the list does not depend on how long it takes.
    // The key contains the VIN and so points to the accesses of this car.
    void refreshQueries(client, [getZeltoTelematicsSharedQueryKey(vin)]);
    returnTo('ZeltoTelematicsShareList');
  };
}
