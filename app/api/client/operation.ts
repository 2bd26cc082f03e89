export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** "spread" is an object: each of its properties becomes a query parameter. */
export type ParameterPlace = 'path' | 'query' | 'spread' | 'header' | 'form' | 'body';

/** "secret" values are masked in logs. "skipEmpty" omits an empty string from the query. */
type ParameterFlag = 'required' | 'secret' | 'skipEmpty';

export interface Parameter {
  readonly place: ParameterPlace;
  /** The exact name in the request, with brackets and upper case. */
  readonly key: string;
  /** Name of the argument and in `RequiredError`: `filterUserId` for "filter[userId]", `vIN` for "VIN". */
  readonly name: string;
  readonly required: boolean;
  readonly secret: boolean;
  readonly skipEmpty: boolean;
  readonly contentType?: string;
}

export interface Operation<Args extends unknown[] = never, Body = unknown> {
  readonly method: HttpMethod;
  /** Path after the base path of the service, with placeholders: "/v1/cars/{id}". */
  readonly path: string;
  /** In the order of the request. */
  readonly parameters: readonly Parameter[];
  /** In the order of the arguments: required ones first. */
  readonly callOrder: readonly Parameter[];
  /** Sends the access token if the configuration has one. */
  readonly secured: boolean;
  /** Never set. It only stores the types of arguments and response. */
  readonly signature?: (...args: Args) => Body;
}

export type OperationTable = Readonly<Record<string, Operation>>;

/** Only for secret values in the path. Other placeholders are found automatically. */
export const secretPlaceholder = (key: string) => parameter('path', key, ['required', 'secret']);
export const query = (key: string, ...flags: ParameterFlag[]) => parameter('query', key, flags);
export const spread = (name: string) => parameter('spread', name, []);
export const header = (key: string, ...flags: ParameterFlag[]) => parameter('header', key, flags);
/** A field of a multipart form. Booleans are sent as "true" and "false", a `FormFile` as a file. */
export const form = (key: string, ...flags: ParameterFlag[]) => parameter('form', key, flags);
export const json = (name: string, ...flags: ParameterFlag[]) =>
  parameter('body', name, flags, 'application/json');
/** A body that the caller has already converted to JSON. */
export const jsonText = (name: string, ...flags: ParameterFlag[]) =>
  parameter('body', name, flags, 'application/*+json');

/**
 * One operation of a service. List its parameters in the order of the request: query and headers, form
 * fields, body. Placeholders in the path are added automatically. The tuple type names the arguments,
 * required ones first. `operationTables.test.ts` compares it with the list.
 *
 * The overload without a tuple must be the first: otherwise TypeScript infers wrong arguments from the
 * surrounding table, and the operation cannot be called.
 */
export function op(
  method: HttpMethod,
  path: string,
  parameters?: readonly Parameter[],
  mark?: 'secured',
): Operation<[]>;
export function op<Args extends unknown[], Body = unknown>(
  method: HttpMethod,
  path: string,
  parameters?: readonly Parameter[],
  mark?: 'secured',
): Operation<Args, Body>;
export function op(
  method: HttpMethod,
  path: string,
  parameters: readonly Parameter[] = [],
  mark?: 'secured',
): Operation<[]> {
  const marked = parameters.filter(({ place }) => place === 'path');
  const placeholders = [...path.matchAll(/\{(\w+)\}/g)].map(
    ([, name = '']) => marked.find(({ key }) => key === name) ?? parameter('path', name, ['required']),
  );
  const all = [...placeholders, ...parameters.filter(({ place }) => place !== 'path')];
  return {
    method,
    path,
    parameters: all,
    callOrder: [...all.filter(({ required }) => required), ...all.filter(({ required }) => !required)],
    secured: mark === 'secured',
  };
}

function parameter(
  place: ParameterPlace,
  key: string,
  flags: readonly ParameterFlag[],
  contentType?: string,
): Parameter {
  return {
    place,
    key,
    name: parameterName(key),
    required: flags.includes('required'),
    secret: flags.includes('secret'),
    skipEmpty: flags.includes('skipEmpty'),
    contentType,
  };
}

function parameterName(key: string): string {
  const [first = '', ...rest] = key.split(/[^A-Za-z0-9]+/).filter(Boolean);
  return lowerFirst(first) + rest.map((word) => word[0]!.toUpperCase() + word.slice(1)).join('');
}

function lowerFirst(word: string): string {
  return word.charAt(0).toLowerCase() + word.slice(1);
}
