/*
 * Opens a picture through the action modal, nesting the zoomable image in the full-screen viewer.
 * `onClosed` runs when the promise of `showActionModal` resolves.
 */
import { screenWidth } from '@/services/constants/layout';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { FullImageView } from './FullImageView';
import { ZoomImage } from './ZoomImage';
import { AutoSizeFastImage, type AutoSizeFastImageProps } from '../images/AutoSizeFastImage';

/** Returns a function that opens a picture in full screen, where it can be zoomed. */
export function usePhotoViewer() {
  const { showActionModal } = useActionCallback();
  return (
    picture: Pick<AutoSizeFastImageProps, 'file' | 'source' | 'withAuth'>,
    onClosed?: () => void,
  ): void =>
    void showActionModal({
      isModal: false,
      disableHapticFeedback: true,
      // The viewer asks to close with `handleClose`, follows `isVisible` while it animates, and
      // reports with `handleModalHide` after the closing animation.
      render: ({ handleClose, handleModalHide, isVisible }) => (
        <FullImageView isVisible={isVisible} onClose={handleClose} onModalHide={() => handleModalHide()}>
          <ZoomImage>
            <AutoSizeFastImage {...picture} width={screenWidth} />
          </ZoomImage>
        </FullImageView>
      ),
    }).then(onClosed);
}
