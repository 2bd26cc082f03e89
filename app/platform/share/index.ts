import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import type { ShareFile, ShareFiles, ShareText } from './types';
import { createFolder, deleteFile, folders, moveFile } from '../files';

export const shareText: ShareText = async ({ title, message, url }) => {
  // Android ignores `url`, so the text must contain it.
  const text = [message, url].filter(Boolean).join('\n');
  const { action } = await Share.share({ title, message: text }, { subject: title, dialogTitle: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};

export const shareFile: ShareFile = (uri, mimeType) => shareAsync(uri, { mimeType });

export const shareFiles: ShareFiles = async (uris, title) => {
  // Other apps can only access this cache folder. They read the files after the sheet has closed, so the
  // files are deleted at the next call.
  const folder = `${folders.cache}shared/`;
  await deleteFile(folder);
  await createFolder(folder);
  const urls = await Promise.all(
    [...new Set(uris)].map(async (uri) => {
      const lent = `${folder}${uri.split('/').pop()}`;
      await moveFile(uri, lent);
      return lent;
    }),
  );
  const { default: sheet } = await import('react-native-share');
  await sheet.open({ urls, title, subject: title, failOnCancel: false });
};
