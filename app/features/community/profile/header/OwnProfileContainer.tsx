import { useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { CommunityProfileContainer, type CommunityProfileContainerProps } from './CommunityProfileContainer';
import { useMyCommunityProfileQuery } from '../../profileQueries';

/** The header of the user's own screens, or why it cannot be had. */
export function OwnProfileContainer(props: Omit<CommunityProfileContainerProps, 'profile' | 'myRole'>) {
  const query = useMyCommunityProfileQuery();
  const { status, failure, retry } = useQueryState(query);
  const me = query.data;

  if (status === 'failed' || status === 'offline') {
    return (
      <FullScreenBackLayout>
        <LoadFailure failure={failure} onRetry={status === 'failed' ? retry : undefined} />
      </FullScreenBackLayout>
    );
  }
  const profile = me && { ...me, ...me.mainProfile, name: me.mainProfile?.username };
  return <CommunityProfileContainer {...props} profile={profile} myRole={me?.role} />;
}
