export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** "spread" is an object whose every entry becomes a query entry of its own. */
export type ParameterPlace = 'path' | 'query' | 'spread' | 'header' | 'form' | 'body';

/** "secret" values are masked in every log; "skipEmpty" leaves an empty text out of the query. */
type ParameterFlag = 'required' | 'secret' | 'skipEmpty';

export interface Parameter {
  readonly place: ParameterPlace;
  /** As written on the wire, brackets and case included. */
  readonly key: string;
  /** As callers and `RequiredError` name it: "filter[userId]" is `filterUserId`, "VIN" is `vIN`. */
  readonly name: string;
  readonly required: boolean;
  readonly secret: boolean;
  readonly skipEmpty: boolean;
  /** Of a body. */
  readonly contentType?: string;
}

export interface Operation<Args extends unknown[] = never, Answer = unknown> {
  readonly method: HttpMethod;
  /** Below the service's prefix, with its placeholders: "/v1/cars/{id}". */
  readonly path: string;
  /** In the order in which they go out. */
  readonly parameters: readonly Parameter[];
  /** In the order in which callers pass them: the required ones first. */
  readonly callOrder: readonly Parameter[];
  /** Takes the access token of a configuration that holds one. */
  readonly secured: boolean;
  /** Never set: it only carries the types of arguments and answer. */
  readonly signature?: (...args: Args) => Answer;
}

export type OperationTable = Readonly<Record<string, Operation>>;

/** Only for a placeholder whose value no log may show; the others come from the path by themselves. */
export const secretPlaceholder = (key: string) => parameter('path', key, ['required', 'secret']);
export const query = (key: string, ...flags: ParameterFlag[]) => parameter('query', key, flags);
export const spread = (name: string) => parameter('spread', name, []);
export const header = (key: string, ...flags: ParameterFlag[]) => parameter('header', key, flags);
/** A field of a multipart form; booleans go as "true" and "false", a `FormFile` as a file. */
export const form = (key: string, ...flags: ParameterFlag[]) => parameter('form', key, flags);
export const json = (name: string, ...flags: ParameterFlag[]) =>
  parameter('body', name, flags, 'application/json');
/** A body that callers pass as ready JSON text. */
export const jsonText = (name: string, ...flags: ParameterFlag[]) =>
  parameter('body', name, flags, 'application/*+json');

/**
 * One operation of a service. List what goes out in wire order (query and headers, form fields, body); the
 * placeholders of the path come first by themselves. The argument tuple names the parameters for callers, the
 * required ones first: `operationTables.test.ts` holds it against the list. The form without a tuple stands
 * first, since inference from the table around it would make such an operation uncallable.
 */
export function op(
  method: HttpMethod,
  path: string,
  parameters?: readonly Parameter[],
  mark?: 'secured',
): Operation<[]>;
export function op<Args extends unknown[], Answer = unknown>(
  method: HttpMethod,
  path: string,
  parameters?: readonly Parameter[],
  mark?: 'secured',
): Operation<Args, Answer>;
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
