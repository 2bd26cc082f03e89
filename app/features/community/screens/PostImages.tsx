/*
 * Keeps a local gallery of media items, the chosen ones among them and their crop settings. The
 * route images fill it at the start, the grid adds and selects items, and the preview changes
 * their crop; these edits all go through functions that turn the known gallery into the next one.
 * Finishing starts to save the changed crops and hands the chosen items to `CreatePost`. With a
 * `postId` the grid is locked.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { FilesApi } from '@/services/backend/registry/files';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { PageLoader } from '@/ui/media/uploads/PageLoader';
import { IconEnum } from '@/ui/theme/icons';

import { CommunityFeedVideoProvider } from '../activeVideo/CommunityFeedVideoProvider';
import {
  addItems,
  getChosenItems,
  getCropChanges,
  toggleChoice,
  toggleImageConfig,
} from '../composer/picker/gallery';
import { ImagePreview } from '../composer/picker/ImagePreview';
import { ImagesGrid } from '../composer/picker/ImagesGrid';
import { useAddMedia } from '../composer/picker/useAddMedia';
import { getPostByIdQueryKey } from '../postQueries';

/** Adds media to a new post and sets their crop. For an existing post only the crop can change. */
export function PostImages() {
  const { community } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { postId, images = [] } = useRouteParams('PostImages') ?? {};
  const isEdit = !!postId;
  const client = useQueryClient();
  const { returnTo } = useSafeNavigation();

  // The initializer runs only on the first render, so later changes of the route images don't
  // reach the gallery. They remain the baseline against which `saveCrops` compares.
  const [gallery, setGallery] = useState(() => addItems({ items: [], chosenIds: [] }, images));
  // Adding media takes time, and the gallery may change meanwhile. The updater form adds the items
  // to the gallery as it is on arrival, where a captured `gallery` could undo a selection or crop
  // made in between.
  const { addMedia, isBusy } = useAddMedia((items) => setGallery((known) => addItems(known, items)));

  const saveCrops = async () => {
    const data = getCropChanges(gallery, images, isEdit);
    // With no changed crop, neither the request nor the invalidation is needed.
    if (data.length === 0) return;
    await FilesApi.fileControllerUpdateResizeFields({ data });
    // Must follow the awaited update: invalidating earlier could refetch the post with its old
    // crop. A new post has no id and so no cached entry to refresh.
    if (postId) await client.invalidateQueries({ queryKey: getPostByIdQueryKey(postId) });
  };
  // Doesn't wait for the save, so the user returns at once even on a slow network. A failed save
  // is only logged, and the return goes on regardless. The chosen items are taken from the local
  // gallery, not from the response.
  const handleNavigate = () => {
    saveCrops().catch(aLogger.debugError);
    returnTo('CreatePost', { images: getChosenItems(gallery), postId });
  };

  return (
    <FullScreenBackLayout
      useScrollView
      testID="COMMUNITY.POST_IMAGES"
      contentContainerStyle={paddingBottom}
      renderTopBar={
        <ImagesTopBar isEdit={isEdit} onDone={gallery.items.length > 0 ? handleNavigate : undefined} />
      }
    >
      {isBusy && <PageLoader />}
      <CommunityFeedVideoProvider>
        <ImagePreview
          items={gallery.items}
          onCropChange={(id, key) => setGallery((known) => toggleImageConfig(known, id, key))}
        />
      </CommunityFeedVideoProvider>
      <View
        style={[
          sharedLayoutStyles.rowCenter,
          sharedLayoutStyles.gap4,
          sharedLayoutStyles.paddingHorizontal,
          sharedLayoutStyles.mv16,
        ]}
      >
        <Typography colorVariant="SecondaryText">{community.recently}</Typography>
        <Typography icon={IconEnum.ChevronDown} colorVariant="SecondaryText" />
      </View>
      <ImagesGrid
        gallery={gallery}
        isEditDisabled={isEdit}
        onAdd={(kind) => void addMedia(kind)}
        onSelect={(id) => setGallery((known) => toggleChoice(known, id))}
      />
    </FullScreenBackLayout>
  );
}

/**
 * The button exists only when `onDone` is given, which the screen does once the gallery has at
 * least one item. `isEdit` changes just the texts: the title, and "continue" in place of "add".
 */
function ImagesTopBar({ isEdit, onDone }: { isEdit: boolean; onDone?: () => void }) {
  const { community } = useLocale().translations;
  return (
    <TopBar title={isEdit ? community.editPhotoAndVideo : community.addPhotoAndVideo}>
      {onDone && (
        <StyledTouchableOpacity hitSlop={UXTapZone} onPress={onDone}>
          <Typography size={14} colorVariant="primary400">
            {isEdit ? community.continue : community.add}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </TopBar>
  );
}
