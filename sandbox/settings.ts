import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

/** The app's builds read the same file, so client id, addresses and port are defined only there. */
const buildSettings = Object.entries(parseEnv(readFileSync(join(__dirname, '../.env.example'), 'utf8'))).map(
  ([name, value]): [string, string] => [name, value ?? ''],
);
const named = new Map(buildSettings);

export const CLIENT_ID = named.get('REACT_HYDRA_CLIENT_ID');
export const AUDIENCE = named.get('REACT_HYDRA_AUDIENCE') ?? '';
export const TELEMATICS_PAGE_KEY = named.get('REACT_TELEMATICS_PAGE_KEY') ?? '';
const defaultAddress = new URL(named.get('REACT_API_URL') ?? '');
export const DEFAULT_PORT = Number(defaultAddress.port);
export const REDIRECT_PATH = new URL(named.get('REACT_AUTH_REDIRECT_URL') ?? '').pathname;

/** The default build settings, with all addresses changed to the sandbox at `url`. */
export function getBuildSettings(url: string): Record<string, string> {
  const { host } = new URL(url);
  return Object.fromEntries(
    buildSettings.map(([name, value]) => [name, value.replace(defaultAddress.host, host)]),
  );
}
