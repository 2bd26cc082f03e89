import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useCommunityProfileBGsQuery } from '@/features/community/memberQueries';
import { useCommunityTagsQuery } from '@/features/community/postQueries';
import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useCommunityStep } from './useCommunityStep';
import { CommunityBGConfig } from '../fields/CommunityBGConfig';
import { CommunityTagsConfig } from '../fields/CommunityTagsConfig';
import { type ChosenTags, getChosenTags } from '../fields/communityValues';

export function SetupAccountRecommendationsStep() {
  const { setup } = useLocale().translations.profile;
  const enabled = !!useAuth().isAuth;
  const memberQuery = useMyCommunityProfileQuery({ enabled });
  const tagsQuery = useCommunityTagsQuery({ enabled });
  const backgroundsQuery = useCommunityProfileBGsQuery({ enabled });
  const { data: member } = memberQuery;
  const backgroundImageId = member && (member.backgroundImage?.id ?? backgroundsQuery.data?.[0]?.id);

  const { form, send, isSending } = useCommunityStep<{
    tags: ChosenTags;
    backgroundImageId: string | null;
  }>({
    empty: { tags: {}, backgroundImageId: null },
    records: [
      member && { tags: getChosenTags(member) },
      backgroundImageId ? { backgroundImageId } : undefined,
    ],
    getUpdate: (values) => ({ ...values, tags: Object.keys(values.tags) }),
  });
  const isBusy = isSending || tagsQuery.isLoading || backgroundsQuery.isLoading;

  // Requires the loaded profile: saving an empty form would delete its topics and background.
  return (
    <QueryView query={memberQuery} loading={listStateLoader}>
      {() => (
        <FormProvider {...form}>
          <CommunityTagsConfig name="tags" />
          <Typography colorVariant="SecondaryText" style={styles.hint}>
            {setup.pickWallpaper}
          </Typography>
          <CommunityBGConfig name="backgroundImageId" />
          <Spacer />
          <RootErrorMessage size={12} />
          <TypographicButton isLoading={isBusy} isDisabled={isBusy} onClick={send}>
            {setup.complete}
          </TypographicButton>
        </FormProvider>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 10 } });
