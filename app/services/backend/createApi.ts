import type { AxiosInstance } from 'axios';

import type { BasePath } from '@/api/client/basePaths';
import { Configuration } from '@/api/client/Configuration';
import { API_URL } from '@/services/config/environment';

import { authorisedHttpInstance, publicHttpInstance } from './httpInstances';

interface ApiClass<Api> {
  new (configuration: Configuration, basePath: string, http: AxiosInstance): Api;
  readonly definition: { readonly basePath: BasePath };
}

const createApi = <Api>(Class: ApiClass<Api>, http: AxiosInstance): Api =>
  new Class(new Configuration(), API_URL + Class.definition.basePath, http);

/** Sends the access token if the user is signed in. Create one instance for each class, not for each call. */
export const createAuthorisedApi = <Api>(Class: ApiClass<Api>): Api =>
  createApi(Class, authorisedHttpInstance);

/** Never sends the access token. Create one instance for each class, not for each call. */
export const createPublicApi = <Api>(Class: ApiClass<Api>): Api => createApi(Class, publicHttpInstance);
