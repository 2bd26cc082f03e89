import type { Configuration } from './Configuration';

type Target = Record<string, unknown>;

export async function setBearerAuthToObject(headers: Target, configuration?: Configuration): Promise<void> {
  await setOAuthToObject(headers, undefined, undefined, configuration);
}

export async function setOAuthToObject(
  headers: Target,
  schemeName: string | undefined,
  scopes: string[] | undefined,
  configuration?: Configuration,
): Promise<void> {
  const source = configuration?.accessToken;
  const token = typeof source === 'function' ? await source(schemeName, scopes) : source;
  if (token) headers.Authorization = `Bearer ${token}`;
}

export async function setApiKeyToObject(
  target: Target,
  keyName: string,
  configuration?: Configuration,
): Promise<void> {
  const source = configuration?.apiKey;
  const key = typeof source === 'function' ? await source(keyName) : source;
  if (key) target[keyName] = key;
}

/** Sets the `auth` option of Axios. */
export function setBasicAuthToObject(options: Target, configuration?: Configuration): void {
  if (configuration?.username || configuration?.password) {
    options.auth = { username: configuration.username ?? '', password: configuration.password ?? '' };
  }
}
