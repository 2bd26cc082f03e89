import { openFile } from '@/platform/files';
import type { DownloadedFile } from '@/platform/files/types';
import { shareFile } from '@/platform/share';
import { aLogger } from '@/services/logger/aLogger';

/** Opens a file in the system's viewer. If there is none, opens the share dialog. Never rejects. */
export async function openDocument({ uri }: Pick<DownloadedFile, 'uri'>, format: string): Promise<void> {
  const mimeType = `application/${format}`;
  try {
    await openFile(uri, mimeType);
  } catch (cause) {
    aLogger.error(new Error('Error on open document', { cause }));
    await shareFile(uri, mimeType).catch((shareFailure: unknown) =>
      aLogger.error(new Error('Error on share document', { cause: shareFailure })),
    );
  }
}
