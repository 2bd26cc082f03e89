/*
 * Shows the hint above a manual's sections with a button for its file, and runs the download
 * behind it. The stored file's state picks the icon and label, while the mutation cache tells
 * whether a download is running. A press first clears the old error toast, then starts the
 * mutation; a failure is logged and comes back as a new toast.
 */
import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { View } from 'react-native';

import type { ManualResponse } from '@/api/content/documentRecords';
import { UXTapZone } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { InfoBlock } from '@/ui/kit/cards/InfoBlock';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { NotificationActionId, type ToastFields, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

import { CircularProgress } from './CircularProgress';
import { getDownloadManualMutationKey, useDownloadManualMutation, useIsManualOutdatedQuery } from './queries';
import { openFirstStoredManual } from './storedManuals';

/** `isOutdated`: null if no file is stored, undefined until the folder has been read. */
function getButton(isOutdated: boolean | null | undefined) {
  const { downloadManual, updateManual, openManual } = localizedStrings.screenReader;
  if (isOutdated === null) return { icon: IconEnum.Download24, label: downloadManual };
  // Undefined takes the same branch as false, so the button reads as "open" until the folder has
  // been read.
  return isOutdated
    ? { icon: IconEnum.Refresh, label: updateManual }
    : { icon: IconEnum.Document, label: openManual };
}

/** A hint, and a button that downloads and opens the whole manual. */
export function ManualIntro({ manual }: { manual?: ManualResponse }) {
  const texts = useLocale().translations.manual;
  const client = useQueryClient();
  const dispatchToast = useToastsDispatch();
  // The hooks below run on every render, so they need an id even before the manual has loaded; the
  // button stays hidden until then.
  const { id: manualId = '', file } = manual ?? {};
  const { data: isOutdated } = useIsManualOutdatedQuery(manualId, file?.id);
  const { downloadProgress, mutation } = useDownloadManualMutation(manualId);
  // Not from `mutation`: a download may still be running since an earlier visit of this screen.
  const downloads = { mutationKey: getDownloadManualMutationKey(manualId) };
  const isDownloading = useIsMutating(downloads) > 0;
  const { icon, label } = getButton(isOutdated);

  // With `isOutdated` null there is no file to fall back on, so the toast just dismisses itself.
  // Otherwise it offers to open the stored file. The value is that of the render in which the
  // button was pressed.
  const showFailure = (failure: unknown) => {
    aLogger.debugError(failure, 'Error downloading manual');
    const offer: Partial<ToastFields> = {
      actionText: texts.openOldVersion,
      toastAction: {
        type: NotificationActionId.CustomCallback,
        payload: { callback: () => openFirstStoredManual(manualId) },
      },
    };
    dispatchToast({
      actionType: 'distinct-message-push',
      type: ToastType.Error,
      message: texts.downloadError,
      ...(isOutdated === null ? { isAutoDismissible: true } : offer),
    });
  };

  const handleDownloadManual = () => {
    // Asks the client directly, because `isDownloading` changes only with the next render and a
    // quick second press could come before it.
    if (!file?.id || !file.fullUrl || client.isMutating(downloads) > 0) return;
    // Hide the error toast of the previous attempt: its button opens the old file, which the download deletes.
    dispatchToast({ actionType: 'hide-by-message', message: texts.downloadError });
    // The promise is used because callbacks passed to `mutate` don't run once the component has
    // unmounted; `catch` still reports the failure then.
    mutation
      .mutateAsync({ fileId: file.id, fullUrl: file.fullUrl, fileDate: file.createdAt })
      .catch(showFailure);
  };

  // The outdated notice needs `isOutdated` to be true, so it is absent without a stored file,
  // before the folder has been read and during a download.
  return (
    <>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
        <Typography style={sharedLayoutStyles.flex}>{texts.chooseSection}</Typography>
        {!!manualId && !!file && (
          <StyledTouchableOpacity
            accessibilityLabel={label}
            aria-busy={isDownloading}
            disabled={isDownloading}
            hitSlop={UXTapZone}
            onPress={handleDownloadManual}
          >
            {isDownloading ? (
              <CircularProgress progress={downloadProgress} />
            ) : (
              <Typography icon={icon} size={24} colorVariant="primary400" />
            )}
          </StyledTouchableOpacity>
        )}
      </View>
      {isOutdated && !isDownloading && <InfoBlock icon={IconEnum.Info} text={texts.manualOutdated} />}
    </>
  );
}
