import { type AxiosInstance, create, type InternalAxiosRequestConfig } from 'axios';

import { buildConfig } from '@/services/config/buildConfig';
import { BRAND_HEADER_KEY, PLATFORM_HEADER_KEY } from '@/services/constants/protocol';

export type RequestStep = (
  request: InternalAxiosRequestConfig,
) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;

/** An HTTP client with the headers that every service expects. The steps run in the order given. */
export function createHttpInstance(steps: RequestStep[] = []): AxiosInstance {
  const instance = create({
    // Cookies of the services travel with the requests.
    withCredentials: true,
    headers: {
      [PLATFORM_HEADER_KEY]: 'android',
      [BRAND_HEADER_KEY]: buildConfig.REACT_BRAND,
    },
  });
  // The client runs the step that was added last first.
  [...steps].reverse().forEach((step) => instance.interceptors.request.use(step));
  return instance;
}
