import type { AxiosInstance, AxiosResponse } from 'axios';

import type { BasePath } from './basePaths';
import type { Configuration } from './Configuration';
import type { RequestArgs } from './requestBuilder';

export type RequestFunction<Body> = (http?: AxiosInstance, basePath?: string) => Promise<AxiosResponse<Body>>;

/** Other servers for single operations, by "Group.operation". Currently there are none. */
export const operationServerMap: Partial<Record<BasePath, Record<string, { url: string }[]>>> = {};

export function createRequestFunction<Body>(
  request: RequestArgs,
  ownHttp: AxiosInstance,
  ownBasePath: string,
  configuration?: Configuration,
): RequestFunction<Body> {
  return (http = ownHttp, basePath = configuration?.basePath ?? ownBasePath) =>
    http.request<Body>({
      // Axios would encode a JSON string a second time.
      ...(typeof request.options.data === 'string' && { transformRequest: (data: unknown) => data }),
      ...request.options,
      url: basePath + request.url,
    });
}
