/*
 * Asks the user to accept the community rules and then moves on to `CreatePost`. The checkbox only
 * unlocks the button; the consent is recorded by the request that the button sends. On success the
 * cached profile is updated first and the screen is replaced afterwards, while a failure shows an
 * error and leaves the user here with the box still ticked.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { CommunityProfileV3Api } from '@/services/backend/registry/community';
import { useLocale } from '@/services/locale/useLocale';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Container } from '@/ui/kit/layout/Container';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';

import { myCommunityProfileQuery } from '../profileQueries';

/** Shown before the user's first post. */
export function PostRules() {
  const { common, community } = useLocale().translations;
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();
  const client = useQueryClient();
  const showError = useErrorModal();
  // Local to this screen and not sent anywhere: the request has no arguments. Unticking the box
  // disables the button again.
  const [isAgreed, setIsAgreed] = useState(false);

  // Despite its name, the returned `send` first makes the request; the navigation happens only in
  // `onSuccess`.
  const { send: handleNavigateToCreatePost } = useSend(
    () => CommunityProfileV3Api.communityProfileV3ControllerAgreeWithPolicy(),
    {
      onSuccess: () => {
        // Writes the consent into the cached profile, so readers of this query see it without a
        // refetch. If no profile is cached, the updater returns `undefined` and the cache is left
        // as it is, since a profile with this single field would be incomplete.
        client.setQueryData(
          myCommunityProfileQuery.queryKey,
          (profile) => profile && { ...profile, agreeWithPolicy: true },
        );
        // The user may have left while the request was running, hence `whenFocused`. `replace`
        // takes the rules out of the stack, so going back from `CreatePost` doesn't lead to them
        // again.
        whenFocused(() => navigation.replace('CreatePost'));
      },
      onFailure: () => showError(),
    },
  );

  return (
    <FullScreenBackLayout title={community.rules.header} withSafeAreaBottom>
      <Container style={[sharedLayoutStyles.pt16, sharedLayoutStyles.gap16]}>
        <Typography size={14} colorVariant="SecondaryText">
          {community.rules.title}
        </Typography>
        <TypographicButton
          size="s"
          variant="secondary"
          style={styles.viewRules}
          onClick={() => navigation.navigate('PostRulesModal')}
        >
          {community.rules.viewRules}
        </TypographicButton>
        <Spacer />
        <Checkbox isGroup label={community.rules.agreeWithRules} value={isAgreed} onChange={setIsAgreed} />
        <TypographicButton isDisabled={!isAgreed} onClick={() => void handleNavigateToCreatePost()}>
          {common.continue}
        </TypographicButton>
      </Container>
    </FullScreenBackLayout>
  );
}

/**
 * Keeps the button as wide as its text and at the start of the column, where it would otherwise be
 * stretched.
 */
const styles = StyleSheet.create({ viewRules: { alignSelf: 'flex-start' } });
