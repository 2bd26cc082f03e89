/*
 * Loads the signed-in user's profile and hands it to the shared container in a flat shape.
 */
import { cannotLoad, useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

import { CommunityProfileContainer, type CommunityProfileContainerProps } from './CommunityProfileContainer';
import { useMyCommunityProfileQuery } from '../../profileQueries';

/** CommunityProfileContainer for the signed-in user, or an error if the profile cannot be loaded. */
export function OwnProfileContainer(props: Omit<CommunityProfileContainerProps, 'profile' | 'myRole'>) {
  const query = useMyCommunityProfileQuery();
  const state = useQueryState(query);
  const me = query.data;

  if (cannotLoad(state.status)) {
    return (
      <FullScreenBackLayout>
        <QueryFailure state={state} />
      </FullScreenBackLayout>
    );
  }
  // Fields of mainProfile replace fields of the same name in me, and name is set last, from the
  // username. The result is undefined until there is data, so the container can be rendered
  // without a profile.
  const profile = me && { ...me, ...me.mainProfile, name: me.mainProfile?.username };
  return <CommunityProfileContainer {...props} profile={profile} myRole={me?.role} />;
}
