import { useRef } from 'react';
import type { ViewToken } from 'react-native';

import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { screenWidth } from '@/services/constants/layout';
import { getImageUri } from '@/services/utils/images';

import { Carousel } from './Carousel';
import { CommunityImage } from './CommunityImage';
import { communityHighlightedMediaWidth, communitySharedStyles } from './communitySharedStyles';
import { Video } from './video/Video';
import { CommunityGestureWrapper } from './zoom/CommunityGestureWrapper';
import { useCommunityVideoControl } from '../activeVideo/useCommunityVideo';

export interface PostMediaProps {
  /** Resets the page, the player and the sound when a recycled row gets another post. */
  postId: string;
  media: readonly MediaFileResponse[];
  /** Narrower and rounded, for highlighted posts and reposts. */
  isHighlighted?: boolean;
  onDoubleClick?: () => void;
}

const highlightedVideo = [communitySharedStyles.videoContainer, communitySharedStyles.highlightedImage];

export function PostMedia({ postId, ...props }: PostMediaProps) {
  const [first] = props.media;
  if (props.media.length > 1) return <MediaPages key={postId} {...props} />;
  // Most posts have one photo: it needs no list, and a recycled row can reuse its views.
  return first ? <Medium key={first.video ? postId : 'photo'} medium={first} {...props} /> : null;
}

function MediaPages({ media, ...props }: Omit<PostMediaProps, 'postId'>) {
  const { setActiveVideoUri } = useCommunityVideoControl();
  const page = useRef(0);

  // FlatList also reports the first page on mount. That must not stop the video of another post.
  const stopVideoOnTurn = ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const index = viewableItems[0]?.index ?? page.current;
    if (index !== page.current) setActiveVideoUri(undefined);
    page.current = index;
  };

  return (
    <Carousel
      data={media}
      snapToInterval={props.isHighlighted ? communityHighlightedMediaWidth : screenWidth}
      // White in both themes, as the dots are over the photos.
      paginationColorVariant="whiteBG"
      renderItem={({ item }) => <Medium medium={item} {...props} />}
      onViewableItemsChanged={stopVideoOnTurn}
    />
  );
}

type MediumProps = Pick<PostMediaProps, 'isHighlighted' | 'onDoubleClick'> & { medium: MediaFileResponse };

function Medium({ medium: { image, video }, isHighlighted, onDoubleClick }: MediumProps) {
  if (video) {
    return (
      <Video
        key={video.fullUrlOriginal}
        uri={video.fullUrlOriginal}
        previewUri={getImageUri(video.preview)}
        containerStyle={isHighlighted ? highlightedVideo : communitySharedStyles.videoContainer}
        onDoubleClick={onDoubleClick}
      />
    );
  }
  if (!image) return null;
  return (
    <CommunityGestureWrapper
      imageFile={image}
      isDoubleClickDisabled={!onDoubleClick}
      onDoubleClick={onDoubleClick}
    >
      <CommunityImage
        file={image}
        {...(isHighlighted && {
          widthFromStyle: communityHighlightedMediaWidth,
          style: communitySharedStyles.highlightedImage,
        })}
      />
    </CommunityGestureWrapper>
  );
}
