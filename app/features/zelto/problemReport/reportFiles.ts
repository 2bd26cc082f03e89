import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { LocalFile } from '@/platform/files/types';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { FilesApi } from '@/services/backend/registry/files';
import { readRecord } from '@/services/query/responses';

export interface Attachment {
  id: string;
  uri: string;
}

export async function uploadAttachment(file: LocalFile): Promise<Attachment> {
  const { id, fullUrl } = readRecord(
    await FilesApi.fileControllerCreate(FileControllerCreatePathEnum.TelematicsProblem, file),
  );
  return { id, uri: fullUrl };
}

/** Uploads the SDK's log. Resolves with an empty list if there is no log. */
export async function uploadLog(): Promise<Attachment[]> {
  const uri = ZAVTelematics.getLogFileUri();
  if (!uri) return [];
  await ZAVTelematics.commitLogsToFile();
  return [await uploadAttachment({ uri, name: 'telematics-logs.log', type: 'text/plain' })];
}
