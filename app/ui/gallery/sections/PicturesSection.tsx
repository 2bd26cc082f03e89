/*
 * Shows the image components with pictures from the API's image route: tiles with a caption,
 * avatars with and without a picture, images sized by their ratio, one with a loader, and a full
 * screen viewer. The viewer is not part of the page; a press asks the shared action modal to
 * render it. Sizes are written into the addresses, so each sample decides how large a picture it
 * requests.
 */
import { StyleSheet } from 'react-native';

import { API_URL } from '@/services/config/environment';
import { screenWidth } from '@/services/constants/layout';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { Avatar } from '@/ui/media/images/Avatar';
import { ImageWithLoader } from '@/ui/media/images/ImageWithLoader';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { FullImageView } from '@/ui/media/viewer/FullImageView';
import { ZoomImage } from '@/ui/media/viewer/ZoomImage';

import { GallerySample } from '../GallerySample';

/** The sandbox creates these pictures. */
const address = (size: string, name = 'gallery') => `${API_URL}/images/${size}/${name}.svg`;

/**
 * The width and height must agree with the size in the address, since they let a component work
 * out the ratio before anything loads. At a width of 160 the height is 160 * 640 / 960, about 107.
 */
const picture = { fullUrlOriginal: address('960x640'), width: 960, height: 640 };
/**
 * A PNG data address with nothing after the comma, so it fails to decode without any network
 * request.
 */
const brokenPreset = 'data:image/png,';
/**
 * Keeps the good original and replaces all three presets, so the sample does not depend on the
 * pixel density of the device: whichever preset is picked, it fails and the original is the one
 * left to show.
 */
const withoutPresets = {
  ...picture,
  fullUrlPresets: { x1: brokenPreset, x2: brokenPreset, x3: brokenPreset },
};

export function PicturesSection() {
  const { showActionModal } = useActionCallback();
  // Only describes the viewer; the modal host decides when to mount it and passes in the
  // visibility and the callbacks.
  const openViewer = () =>
    showActionModal({
      isModal: false,
      disableHapticFeedback: true,
      // Closing has two stages: handleClose answers the user's wish to close, and handleModalHide
      // reports that the view has gone. Both must be connected, or the host would not hear of one
      // of them.
      render: ({ handleClose, handleModalHide, isVisible }) => (
        <FullImageView isVisible={isVisible} onClose={handleClose} onModalHide={handleModalHide}>
          <ZoomImage>
            <AutoSizeFastImage file={picture} width={screenWidth} />
          </ZoomImage>
        </FullImageView>
      ),
    });

  return (
    <>
      <GallerySample title="ResizableImage: with a caption, full size after a broken copy" style={styles.row}>
        <ResizableImage file={picture} style={styles.tile}>
          <Typography size={10} color="#FFFFFF" style={styles.caption}>
            Подпись
          </Typography>
        </ResizableImage>
        <ResizableImage file={withoutPresets} style={styles.tile} />
      </GallerySample>
      <GallerySample
        title="Avatar: 32, highlighted, 48, highlighted without a picture"
        style={[styles.row, styles.dark]}
      >
        <Avatar file={address('200x200', 'anna')} />
        <Avatar file={address('200x200', 'boris')} isHighlighted />
        <Avatar file={address('200x200', 'clara')} size={48} />
        <Avatar size={48} isHighlighted />
      </GallerySample>
      <GallerySample title="Avatar of a user without a picture">
        <Avatar size={48} />
      </GallerySample>
      <GallerySample title="AutoSizeFastImage: known and unknown size" style={styles.row}>
        <AutoSizeFastImage file={picture} width={160} style={styles.rounded} />
        <AutoSizeFastImage source={{ uri: address('300x400') }} width={100} style={styles.rounded} />
      </GallerySample>
      <GallerySample title="ImageWithLoader" style={styles.row}>
        <ImageWithLoader source={{ uri: address('320x200', 'plain') }} style={styles.tile} />
      </GallerySample>
      <GallerySample title="FullImageView with ZoomImage: tap, then pinch, double tap, drag down">
        <StyledTouchableOpacity accessibilityLabel="Open the picture" onPress={openViewer}>
          <AutoSizeFastImage file={picture} width={160} style={styles.rounded} />
        </StyledTouchableOpacity>
      </GallerySample>
    </>
  );
}

/**
 * The caption is placed absolutely, so it lies over the picture in its tile and takes no room. The
 * dark patch aligns itself to the start; otherwise it would stretch across the sample instead of
 * hugging the avatars.
 */
const styles = StyleSheet.create({
  row: { ...sharedLayoutStyles.rowCenter, gap: 12 },
  tile: { width: 104, height: 72, borderRadius: 12 },
  rounded: { borderRadius: 12 },
  caption: { position: 'absolute', left: 8, bottom: 4 },
  dark: { alignSelf: 'flex-start', padding: 8, borderRadius: 12, backgroundColor: '#7F8496' },
});
