import { isPersonalName, isSecretName, toPlainName } from './privateNames';
import { stripText } from './stripText';

const MASK = '***';
const MAX_DEPTH = 6;
const MAX_ITEMS = 50;

const REQUEST_FIELD = /^(request|config|requestbody|requestdata|rawheaders|httpagent|httpsagent)$/;
/** The whole field is masked: even without coordinates, a trip shows when the user was away. */
const TRACK_FIELD = 'trippoints';

// "code" can be an error code ("login_failed", "A00089", 4000006), which logs need, or a secret, like an SMS
// code.
const isFailureCode = (value: unknown) =>
  typeof value === 'number' ? value < 1000 || value > 999_999 : /^[A-Za-z]\w{1,40}$/.test(String(value));

type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function stripField(name: string, value: unknown, depth: number, seen: object[]): unknown {
  const plainName = toPlainName(name);
  if (value === null || value === undefined || value === '' || typeof value === 'boolean') return value;
  if (isSecretName(name) || REQUEST_FIELD.test(plainName) || plainName === TRACK_FIELD) return MASK;
  if (isPersonalName(name) && !isFields(value)) return MASK;
  if (plainName.endsWith('code') && !isFields(value) && !isFailureCode(value)) return MASK;
  return strip(value, depth + 1, seen);
}

function strip(value: unknown, depth: number, seen: object[]): unknown {
  if (typeof value === 'string') return stripText(value);
  if (typeof value === 'function') return '[function]';
  if (!isFields(value)) return value;
  if (seen.includes(value)) return '[circular]';
  if (depth > MAX_DEPTH) return '[deeper]';
  const inside = [...seen, value];
  if (value instanceof Error) return describeError(value, depth, inside);
  if (value instanceof Date) return value;
  if (Array.isArray(value)) return value.slice(0, MAX_ITEMS).map((item) => strip(item, depth + 1, inside));
  // Request bodies are never logged, because they may contain secrets.
  const isRequest = 'headers' in value && ('url' in value || 'method' in value);
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !(isRequest && name === 'data'))
      .map(([name, field]) => [name, stripField(name, field, depth, inside)]),
  );
}

/** Only method, URL and response of a failed HTTP request. */
function describeHttpFailure(error: Error, depth: number, seen: object[]): Fields {
  const { config, response } = error as Error & { config?: unknown; response?: unknown };
  const request = isFields(config) ? config : {};
  const { status, data } = isFields(response) ? response : ({} as Fields);
  return {
    method: request.method,
    url: typeof request.url === 'string' ? stripText(request.url) : undefined,
    status,
    responseBody: strip(data, depth + 1, seen),
  };
}

function describeError(error: Error, depth: number, seen: object[]): Fields {
  const { code, cause } = error as Error & { code?: unknown };
  const isHttpFailure = 'isAxiosError' in error;
  const fields: Fields = {
    name: error.name,
    message: stripText(error.message),
    code: code === undefined ? undefined : stripField('code', code, depth, seen),
    ...(isHttpFailure && describeHttpFailure(error, depth, seen)),
    cause: cause === undefined ? undefined : strip(cause, depth + 1, seen),
  };
  return Object.fromEntries(Object.entries(fields).filter(([, field]) => field !== undefined));
}

/** Returns a copy for logs and reports, without secrets, personal data and request bodies. */
export const stripSecrets = (value: unknown): unknown => strip(value, 0, []);

/** Returns a copy of the error with a cleaned message and the original stack trace. */
export function stripError(failure: unknown, depth = 0): Error {
  if (!(failure instanceof Error)) {
    const text = typeof failure === 'string' ? stripText(failure) : JSON.stringify(stripSecrets(failure));
    return new Error(text ?? 'Unknown failure');
  }
  const clean = new Error(stripText(failure.message));
  clean.name = failure.name;
  const frames = (failure.stack ?? '').split('\n').filter((line) => /^\s*at |@.*:\d+/.test(line));
  clean.stack = [`${clean.name}: ${clean.message}`, ...frames].join('\n');
  if (failure.cause !== undefined && depth < MAX_DEPTH) clean.cause = stripError(failure.cause, depth + 1);
  return clean;
}
