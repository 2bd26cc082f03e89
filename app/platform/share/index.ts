import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import type { ShareFile, ShareText } from './types';

export const shareText: ShareText = async ({ title, message, url }) => {
  // Android passes on only the message, so the address has to be part of it.
  const text = [message, url].filter(Boolean).join('\n');
  const { action } = await Share.share({ title, message: text }, { subject: title, dialogTitle: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};

export const shareFile: ShareFile = (uri, mimeType) => shareAsync(uri, { mimeType });
