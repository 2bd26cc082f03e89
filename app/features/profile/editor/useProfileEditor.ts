/*
 * Runs the profile editor: it loads the records, merges them into one form and sends each service
 * only what changed. On save, the values are compared with the stored ones, the requests run in
 * parallel, and the community queries are refreshed once all have settled. Success closes the
 * editor or leads to phone verification; failure ends up as an error on a form field or on the
 * form's root.
 */
import { useQueryClient } from '@tanstack/react-query';

import { getPostsListQueryKey } from '@/features/community/postQueries';
import {
  getMyCommunityProfileQueryKey,
  useMyCommunityProfileQuery,
} from '@/features/community/profileQueries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { CommunityProfileV3Api } from '@/services/backend/registry/community';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getProfileValues } from '../fields/personalValues';
import { hasChanges, pickChanged } from '../fields/pickChanged';
import { getResponseBody, getPersonalSaveError } from '../fields/saveErrors';
import { usePersonalWrites } from '../fields/usePersonalWrites';
import { useRecordForm } from '../fields/useRecordForm';
import { useProfileQuery } from '../queries';
import { type EditorValues, getAccountValues, getCommunityValues, getOwnPhone } from './editorValues';

/** One form for the data of three services: identity, profile and community. */
export function useProfileEditor() {
  const { translations } = useLocale();
  const { isAuth, userData } = useAuth();
  const client = useQueryClient();
  const navigation = useAppNavigation();
  const { close, whenFocused } = useSafeNavigation();
  const showSuccess = useSuccessToast();
  // Both queries wait for a signed-in user.
  const profileQuery = useProfileQuery({ enabled: !!isAuth });
  const memberQuery = useMyCommunityProfileQuery({ enabled: !!isAuth });
  const { data: profile } = profileQuery;
  const { data: member } = memberQuery;
  const writePersonalData = usePersonalWrites(profile);

  // Undefined fields are unchanged and stay out of the request; if nothing is left, no request is
  // made. Null and empty values do count as changes: removing the background sends
  // `backgroundImageId: null`, and unselecting the last tag turns `{}` into `[]`, which clears the
  // list. The form keeps tags as an object, while the service takes an array of ids.
  const writeCommunity = async ({ tags, backgroundId, privacyType }: Partial<EditorValues['community']>) => {
    const update = { tags: tags && Object.keys(tags), backgroundImageId: backgroundId, privacyType };
    if (hasChanges(update)) await CommunityProfileV3Api.communityProfileV3ControllerUpdate(update);
  };

  // The three `empty` parts together cover each field of `EditorValues`, so no input starts out
  // undefined. An entry in `records` stays undefined until its source has loaded.
  const editor = useRecordForm<EditorValues>({
    empty: { ...getAccountValues(), ...getProfileValues(), ...getCommunityValues() },
    records: [
      userData && getAccountValues(userData.ext),
      profile && getProfileValues(profile),
      member && getCommunityValues(member),
    ],
    // The requests are independent and nothing is rolled back: if one fails, `Promise.all` rejects
    // with the first failure although others may have been stored. The refresh hangs on
    // `allSettled` for that reason, as it must also run after a partial success. `community` is
    // compared field by field in a second `pickChanged`, because the outer one would see the
    // nested object as a single changed value.
    save: (values, stored) => {
      const writes = [
        ...writePersonalData(pickChanged(values, stored)),
        writeCommunity(pickChanged(values.community, stored.community)),
      ];
      // The community service copies the name and the photo, so refetch it after all requests.
      void Promise.allSettled(writes).then(() =>
        refreshQueries(client, [getMyCommunityProfileQueryKey(), getPostsListQueryKey()]),
      );
      void trackAnalyticsEvent(AnalyticsAuthEnum.EditProfile);
      return Promise.all(writes);
    },
    // Both sides of the comparison are in the masked format, so an untouched number counts as
    // equal and the editor closes. A new number goes on to the verification screen instead.
    onSaved: ({ phone }) => {
      showSuccess(translations.profile.succeedChange);
      if (phone === getOwnPhone(userData?.ext)) close();
      else whenFocused(() => navigation.navigate('PhoneVerification', { type: 'phone-change', phone }));
    },
    // Logs the response body if there is one, otherwise the failure itself. `getPersonalSaveError`
    // returns a pair of field name and error, which is spread into the arguments of `setError`: a
    // taken username lands on `username`, a lost connection on `root`.
    onError: (failure, form) => {
      const cause = getResponseBody(failure) || failure;
      aLogger.warn(new Error('Warning: caused error on saving user profile updates', { cause }));
      form.setError(...getPersonalSaveError(failure));
    },
  });

  // The queries go along with the form, so the caller can show which records are loading or have
  // failed.
  return { ...editor, profileQuery, memberQuery };
}
