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

/** A client whose requests carry the user's token whenever there is one. Build one per class, not per call. */
export const createAuthorisedApi = <Api>(Class: ApiClass<Api>): Api =>
  createApi(Class, authorisedHttpInstance);

/** A client whose requests never carry the user's token. Build one per class, not per call. */
export const createPublicApi = <Api>(Class: ApiClass<Api>): Api => createApi(Class, publicHttpInstance);
