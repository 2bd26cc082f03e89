import type { RawAxiosRequestConfig } from 'axios';

export type RequestOptions = RawAxiosRequestConfig;

type Later<T> = T | Promise<T>;

export interface ConfigurationParameters {
  apiKey?: string | ((keyName: string) => Later<string>);
  username?: string;
  password?: string;
  accessToken?: string | ((schemeName?: string, scopes?: string[]) => Later<string>);
  basePath?: string;
  serverIndex?: number;
  baseOptions?: RequestOptions;
  formDataCtor?: new () => FormData;
}

const JSON_MIME = /^(application\/json|[^;/ \t]+\/[^;/ \t]+[+]json)[ \t]*(;.*)?$/i;

/** Settings for all API classes. The registry uses an empty configuration. */
export class Configuration {
  readonly apiKey: ConfigurationParameters['apiKey'];
  readonly username: ConfigurationParameters['username'];
  readonly password: ConfigurationParameters['password'];
  readonly accessToken: ConfigurationParameters['accessToken'];
  /** Replaces the default base path of an API class. */
  readonly basePath: ConfigurationParameters['basePath'];
  readonly serverIndex: ConfigurationParameters['serverIndex'];
  readonly baseOptions: RequestOptions;
  readonly formDataCtor: ConfigurationParameters['formDataCtor'];

  constructor(parameters: ConfigurationParameters = {}) {
    this.apiKey = parameters.apiKey;
    this.username = parameters.username;
    this.password = parameters.password;
    this.accessToken = parameters.accessToken;
    this.basePath = parameters.basePath;
    this.serverIndex = parameters.serverIndex;
    this.baseOptions = { ...parameters.baseOptions, headers: { ...parameters.baseOptions?.headers } };
    this.formDataCtor = parameters.formDataCtor;
  }

  isJsonMime(mime: string | null | undefined): boolean {
    return !!mime && (JSON_MIME.test(mime) || mime.toLowerCase() === 'application/json-patch+json');
  }
}
