import type { AxiosInstance, AxiosResponse } from 'axios';

import type { BasePath } from './basePaths';
import type { Configuration } from './Configuration';
import type { RequestArgs } from './requestBuilder';

/** Sends a built request through an HTTP instance to a base path. */
export type RequestFunction<Answer> = (
  http?: AxiosInstance,
  basePath?: string,
) => Promise<AxiosResponse<Answer>>;

/** Servers of single operations by "Group.operation", in place of the base path. No service has any. */
export const operationServerMap: Partial<Record<BasePath, Record<string, { url: string }[]>>> = {};

export function createRequestFunction<Answer>(
  request: RequestArgs,
  ownHttp: AxiosInstance,
  ownBasePath: string,
  configuration?: Configuration,
): RequestFunction<Answer> {
  return (http = ownHttp, basePath = configuration?.basePath ?? ownBasePath) =>
    http.request<Answer>({
      // The HTTP client would put ready JSON text into quotes a second time.
      ...(typeof request.options.data === 'string' && { transformRequest: (data: unknown) => data }),
      ...request.options,
      url: basePath + request.url,
    });
}
