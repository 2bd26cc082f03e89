import { useQuery } from '@tanstack/react-query';

import { setSearchParams } from '@/api/client/address';
import { deleteFile, folders } from '@/platform/files';
import type { DownloadedFile } from '@/platform/files/types';
import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { downloadPersonalFile } from '@/services/storage/personalFiles';

import { toPathSegment } from './toPathSegment';

export interface DocumentRequest {
  basePath?: string;
  /** With or without a leading slash. */
  uri: string;
  queryParams?: Record<string, unknown>;
  /** Without extension. Can contain text from the user. */
  filename: string;
  /** File extension and MIME subtype. "pdf" by default. */
  format?: string;
  disableAuth?: boolean;
}

function getUrl({ basePath, uri, queryParams }: DocumentRequest): string {
  const location = { pathname: uri, search: '', hash: '' };
  setSearchParams(location, queryParams ?? {});
  const path = location.search ? `${uri}?${location.search}` : uri;
  return basePath ? `${basePath}/${path.replace(/^\//, '')}` : path;
}

/** Saves a document in the cache folder. The message of its error is shown to the user. */
export async function downloadDocument(request: DocumentRequest): Promise<DownloadedFile> {
  const { filename, format = 'pdf', disableAuth } = request;
  const download = async () => {
    const token = disableAuth ? null : await getAccessToken();
    return downloadPersonalFile(folders.cache, `${toPathSegment(filename)}.${format}`, {
      url: getUrl(request),
      headers: token ? { Authorization: `Bearer ${token}` } : undefined,
    });
  };
  const file = await download().catch((cause: unknown) => {
    throw new Error(localizedStrings.connection.notConnection, { cause });
  });
  if (file.status < 400) return file;

  deleteFile(file.uri).catch((failure: unknown) => aLogger.warn(failure));
  throw new Error(
    file.status === 404 ? 'Not found' : `${file.status} - Error occurred when trying to load document`,
  );
}

/** Disabled: call `refetch`, and pass the data to `openDocument`. */
export const useCarDocumentQuery = (request: DocumentRequest, options?: QueryOverrides<DownloadedFile>) =>
  useQuery({
    queryKey: ['documents', request.basePath, request.uri, request.queryParams],
    queryFn: () => downloadDocument(request),
    enabled: false,
    retry: false,
    // Offline: fail at once instead of pausing, because the user is waiting.
    networkMode: 'always',
    ...options,
  });
