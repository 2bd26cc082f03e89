/*
 * Opens the story from the route in `StoryViewer` as soon as its data has at least one page. Until
 * then, or if there is nothing to view, a plain screen with a back button shows the state of the
 * query.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { StoryViewer } from '../stories/viewer/StoryViewer';
import { useStoryQuery } from '../storyQueries';

export function Story() {
  const { common } = useLocale().translations;
  const query = useStoryQuery(useRouteParams('Story').id?.toString());

  // `key`: a link can change the story of the open screen.
  if (query.data?.pages?.length) return <StoryViewer key={query.data.id} story={query.data} />;

  // A loaded story without pages also ends up here, since the viewer would have nothing to show.
  // `QueryView` gets no child function because no story content is drawn at this point.
  return (
    <FullScreenBackLayout renderTopBar={<HeaderWithBackButton />}>
      <QueryView
        query={query}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
        empty={
          <Empty
            icon={IconEnum.Sadface}
            text={common.nothingFound}
            containerStyle={sharedLayoutStyles.flex}
          />
        }
      />
    </FullScreenBackLayout>
  );
}
