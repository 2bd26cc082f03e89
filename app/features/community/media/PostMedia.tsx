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
  /** Of the post that the row shows. When a recycled row gets another, no page, player or sound passes on. */
  postId: string;
  media: readonly MediaFileResponse[];
  /** The narrower, rounded form of highlighted posts and reposts. */
  isHighlighted?: boolean;
  /** Without it a double tap does nothing and shows no heart. */
  onDoubleClick?: () => void;
}

const highlightedVideo = [communitySharedStyles.videoContainer, communitySharedStyles.highlightedImage];

/** The photos and videos of a post. */
export function PostMedia({ postId, ...props }: PostMediaProps) {
  const [first] = props.media;
  if (props.media.length > 1) return <MediaPages key={postId} {...props} />;
  // Most posts have one photo, which needs no list and whose views a recycled row can keep.
  return first ? <Medium key={first.video ? postId : 'photo'} medium={first} {...props} /> : null;
}

function MediaPages({ media, ...props }: Omit<PostMediaProps, 'postId'>) {
  const { setActiveVideoUri } = useCommunityVideoControl();
  const page = useRef(0);

  // A list also reports its first page when it appears, and that must not stop another post's video.
  const stopVideoOnTurn = ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const index = viewableItems[0]?.index ?? page.current;
    if (index !== page.current) setActiveVideoUri(undefined);
    page.current = index;
  };

  return (
    <Carousel
      data={media}
      snapToInterval={props.isHighlighted ? communityHighlightedMediaWidth : screenWidth}
      // The dots lie on the pictures, where those of a dark theme would be lost.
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
