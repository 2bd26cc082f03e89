/*
 * Chooses between an empty `PostForm` and one filled from an existing post, depending on whether
 * the route has a `postId`. When editing, the form is mounted only after the post has loaded, so
 * its first props are already the real ones.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { PostForm } from '../composer/PostForm';
import { toPostMediaItem } from '../composer/PostMediaItem';
import { usePostByIdQuery } from '../postQueries';
import { useNotFoundOnFailure } from '../useNotFoundOnFailure';

/** Creates a post, or edits a post or repost of the user. */
export function CreatePost() {
  const { community } = useLocale().translations;
  // A new post may be opened without route params. When editing, `images` is only a fallback for a
  // post whose `media` is missing: an empty `media` array maps to an empty array and is kept.
  const { postId, images = [] } = useRouteParams('CreatePost') ?? {};
  // Hooks can't be called conditionally, so this one also runs for a new post, with an undefined
  // id; its result isn't rendered then.
  const postQuery = usePostByIdQuery(postId);
  useNotFoundOnFailure(postQuery);

  return (
    <FullScreenBackLayout
      testID="COMMUNITY.CREATE_POST"
      title={postId ? community.editing : community.newPost}
      useEffectsTheme={false}
    >
      {postId ? (
        <QueryView query={postQuery} loading={listStateLoader}>
          {(post) => (
            <PostForm key={post.id} post={post} media={post.media?.map(toPostMediaItem) ?? images} />
          )}
        </QueryView>
      ) : (
        <PostForm media={images} />
      )}
    </FullScreenBackLayout>
  );
}
