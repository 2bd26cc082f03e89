import { type AxiosInstance, create, type InternalAxiosRequestConfig } from 'axios';

import { buildConfig } from '@/services/config/buildConfig';
import { BRAND_HEADER_KEY, PLATFORM_HEADER_KEY } from '@/services/constants/protocol';

export type RequestStep = (
  request: InternalAxiosRequestConfig,
) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;

/** An Axios instance for all services. The steps are request interceptors and run in this order. */
export function createHttpInstance(steps: RequestStep[] = []): AxiosInstance {
  const instance = create({
    // Browsers send cookies to another origin only with this option.
    withCredentials: true,
    headers: {
      [PLATFORM_HEADER_KEY]: 'android',
      [BRAND_HEADER_KEY]: buildConfig.REACT_BRAND,
    },
  });
  // Axios runs request interceptors in reverse order.
  [...steps].reverse().forEach((step) => instance.interceptors.request.use(step));
  return instance;
}
