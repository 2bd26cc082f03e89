import { FormProvider, useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useOwnerDialog } from '@/features/auth/pin/useOwnerDialog';
import { isSubmittable } from '@/features/auth/signIn/isSubmittable';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';

import { DeleteAccountButton } from '../editor/DeleteAccountButton';
import { EditableAvatar } from '../editor/EditableAvatar';
import { EditorPages } from '../editor/EditorPages';
import { ProfileSettingsCommunityConfig } from '../editor/ProfileSettingsCommunityConfig';
import { ProfileSettingsPersonalConfig } from '../editor/ProfileSettingsPersonalConfig';
import { useProfileEditor } from '../editor/useProfileEditor';
import { ProfilePhotoField } from '../fields/ProfilePhotoField';
import { UnloadedRecordsNotice } from '../fields/UnloadedRecordsNotice';
import { ProfileSettingsTabEnum } from '../ProfileSettingsTabEnum';

export function UserProfileEdit() {
  const { common, community, profile } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { initialIndex = ProfileSettingsTabEnum.Personal } = useRouteParams('UserProfileEdit') ?? {};
  const { form, send, isSending, profileQuery, memberQuery } = useProfileEditor();
  const { askOwner, ownerDialog } = useOwnerDialog();
  const formState = useFormState({ control: form.control });

  const communityPage = memberQuery.data ? (
    <ProfileSettingsCommunityConfig />
  ) : (
    <>{memberQuery.isFetching && listStateLoader}</>
  );

  return (
    <>
      <FullScreenBackLayout
        useKeyboardAwareScrollView
        useEffectsTheme={false}
        title={profile.profileEditing}
        testID="PROFILE_EDITING_SCREEN"
        contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12]}
      >
        <FormProvider {...form}>
          <DeleteAccountButton askOwner={askOwner} style={styles.delete} />
          <ProfilePhotoField
            profile={profileQuery.data}
            containerStyle={styles.photo}
            renderComponent={({ uri }) => <EditableAvatar uri={uri} />}
          />
          <UnloadedRecordsNotice queries={[profileQuery, memberQuery]} />
          <EditorPages
            initialIndex={Number(initialIndex)}
            pages={[
              { title: profile.personalInfo, content: <ProfileSettingsPersonalConfig /> },
              { title: community.community, content: communityPage },
            ]}
          />
          <RootErrorMessage size={12} />
          <TypographicButton
            isLoading={isSending}
            isDisabled={!isSubmittable(formState) || isSending}
            onClick={send}
          >
            {common.save}
          </TypographicButton>
        </FormProvider>
      </FullScreenBackLayout>
      {ownerDialog}
    </>
  );
}

const styles = StyleSheet.create({ delete: { alignSelf: 'flex-end' }, photo: { alignSelf: 'center' } });
