import type { MediaKind } from '@/platform/photoPicker/types';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useActionSheet } from '@/ui/kit/actionSheet/useActionSheet';
import { useSend } from '@/ui/kit/requests/useSend';
import type { MediaValidator } from '@/ui/media/uploads/mediaValidators';
import { usePhotoUpload } from '@/ui/media/uploads/usePhotoUpload';

import { uploadMedia } from './uploadMedia';
import type { PostMediaItem } from '../PostMediaItem';

/** Allows 31 seconds, as a clip cut to 30 is often slightly longer. */
const POST_VIDEO_RULES: MediaValidator[] = [
  { type: 'maxDuration', value: 31, title: 'Длительность не должна превышать 30 секунд' },
  { type: 'maxSize', value: 40_000, title: 'Максимальный размер видео не должен превышать 40мб' },
];
const MAX_RECORDING_SECONDS = 28;

const getRules = (kind: MediaKind) => (kind === 'video' ? POST_VIDEO_RULES : []);

/** Lets the user pick or take photos and videos, and uploads them. One invalid file rejects the whole selection. */
export function useAddMedia(onAdd: (items: PostMediaItem[]) => void) {
  const { appSurvey, profile } = useLocale().translations;
  const { choosePhoto, takePhoto } = usePhotoUpload();
  const showActionSheet = useActionSheet();
  const showError = useErrorModal();

  const sources = {
    choose: async (kind: MediaKind) => {
      const {
        assets,
        nonValidationCount: count,
        nonValidationMessages,
      } = await choosePhoto(true, kind, getRules(kind));
      if (!count) return assets;
      showError(
        count === 1 ? 'Файл не прошел валидацию' : `${count} файла не прошли валидацию`,
        nonValidationMessages?.join(', '),
      );
      return [];
    },
    take: async (kind: MediaKind) => {
      const { assets, nonValidationCount, nonValidationMessages } = await takePhoto(
        kind,
        getRules(kind),
        MAX_RECORDING_SECONDS,
      );
      if (nonValidationCount) showError(appSurvey.error.title, nonValidationMessages?.join('\n'));
      return assets;
    },
  };

  const { send, isSending } = useSend(
    async (source: keyof typeof sources, kind: MediaKind) => uploadMedia(await sources[source](kind)),
    {
      onSuccess: onAdd,
      onFailure: (cause, source, kind) => {
        aLogger.error(new Error(`Error while handling ${source} ${kind}`, { cause }));
        if (source === 'choose') showError(getServiceMessage(cause));
        else showError(undefined, getServiceMessage(cause));
      },
    },
  );

  const addMedia = async (kind: MediaKind) => {
    const source = await showActionSheet([
      { id: 'take', text: kind === 'photo' ? profile.takePhoto : profile.takeVideo },
      { id: 'choose', text: kind === 'photo' ? profile.selectPhoto : profile.selectVideo },
    ]);
    if (source) await send(source, kind);
  };

  return { addMedia, isBusy: isSending };
}
