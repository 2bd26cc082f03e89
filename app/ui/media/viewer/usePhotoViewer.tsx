import { screenWidth } from '@/services/constants/layout';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { FullImageView } from './FullImageView';
import { ZoomImage } from './ZoomImage';
import { AutoSizeFastImage, type AutoSizeFastImageProps } from '../images/AutoSizeFastImage';

/** Gives the function that opens a picture over the whole screen, where it can be enlarged. */
export function usePhotoViewer() {
  const { showActionModal } = useActionCallback();
  return (
    picture: Pick<AutoSizeFastImageProps, 'file' | 'source' | 'withAuth'>,
    onClosed?: () => void,
  ): void =>
    void showActionModal({
      isModal: false,
      disableHapticFeedback: true,
      render: ({ handleClose, handleModalHide, isVisible }) => (
        <FullImageView isVisible={isVisible} onClose={handleClose} onModalHide={() => handleModalHide()}>
          <ZoomImage>
            <AutoSizeFastImage {...picture} width={screenWidth} />
          </ZoomImage>
        </FullImageView>
      ),
    }).then(onClosed);
}
