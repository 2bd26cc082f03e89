/*
 * Turns one operation and the arguments of a call into a URL and request options, without sending
 * anything. `buildRequest` pairs arguments with parameters by position, checks the required ones
 * and drops the missing ones. What remains fills the path, query, headers and form through the
 * helpers below. The body is serialized last, because its format depends on the merged content
 * type.
 */
import { DUMMY_BASE_URL, setSearchParams, toPathString, toWireText } from './address';
import { Configuration, type RequestOptions } from './Configuration';
import { setBearerAuthToObject } from './credentials';
import { type FormFile, appendFormField } from './formFields';
import type { Operation, Parameter } from './operation';
import { assertParamExists, assertPathValue } from './RequiredError';

export interface RequestArgs {
  /** Path and query after the base path. */
  url: string;
  options: RequestOptions;
}

type Headers = Record<string, unknown>;

/** Creates the request of a call. After the arguments, `args` may contain request options. */
export async function buildRequest(
  name: string,
  operation: Operation,
  args: readonly unknown[],
  configuration?: Configuration,
): Promise<RequestArgs> {
  const { parameters, callOrder } = operation;
  // Arguments arrive in call order, but the request needs its own order. The map uses the
  // parameter objects as keys, so `operation.callOrder` and `operation.parameters` must share the
  // same objects.
  const values = new Map(callOrder.map((parameter, index) => [parameter, args[index]]));
  for (const [parameter, value] of values) {
    const assert = parameter.place === 'path' ? assertPathValue : assertParamExists;
    if (parameter.required) assert(name, parameter.name, value);
  }
  // Only null and undefined count as missing. An empty string, 0 and false stay in the request.
  const given = parameters
    .map((parameter) => ({ ...parameter, value: values.get(parameter) }))
    .filter(({ value }) => value !== null && value !== undefined);

  // Options follow the last possible argument: with three parameters they are `args[3]`, so
  // omitted optional arguments need `undefined` in their place.
  const callOptions = (args[callOrder.length] ?? {}) as RequestOptions;
  const { headers: baseHeaders, ...baseOptions } = configuration?.baseOptions ?? {};
  const headers: Headers = {};
  if (operation.secured) await setBearerAuthToObject(headers, configuration);
  for (const { place, key, value } of given) {
    if (place === 'header') headers[key] = toWireText(value);
  }
  const body = parameters.find(({ place }) => place === 'body');
  // Set even if the body argument is missing, so that an omitted JSON body is still serialized as
  // {}.
  if (body) headers['Content-Type'] = body.contentType;

  const address = new URL(fillPath(operation.path, given), DUMMY_BASE_URL);
  setSearchParams(address, queryRecord(given));

  const options: RequestOptions = { method: operation.method, ...baseOptions, ...callOptions };
  // Merged separately, because the spread above would keep only the headers of the call.
  options.headers = mergeHeaders(headers, baseHeaders, callOptions.headers) as RequestOptions['headers'];
  if (body) {
    options.data = serializeDataIfNeeded(values.get(body), options, configuration);
  } else if (parameters.some(({ place }) => place === 'form')) {
    // Multipart: `Content-Type` must not be set here, because the platform adds it with the boundary.
    const data = new (configuration?.formDataCtor ?? FormData)();
    // Each append is awaited before the next one, so a slow file cannot change the order of the
    // fields.
    for (const { place, key, value } of given) {
      if (place === 'form')
        await appendFormField(data, key, value as string | number | boolean | Date | FormFile);
    }
    options.data = data;
  }
  return { url: toPathString(address), options };
}

type Given = readonly (Parameter & { value: unknown })[];

function fillPath(template: string, given: Given): string {
  return template.replace(/\{(\w+)\}/g, (_, key: string) => {
    const value = given.find((parameter) => parameter.place === 'path' && parameter.key === key)?.value;
    // Encoding keeps a value within one segment: "a/b c" becomes "a%2Fb%20c".
    return encodeURIComponent(toWireText(value));
  });
}

function queryRecord(given: Given): Record<string, unknown> {
  const record: Record<string, unknown> = {};
  for (const { place, key, value, skipEmpty } of given) {
    if (place === 'spread') Object.assign(record, value);
    if (place === 'query' && !(skipEmpty && value === '')) record[key] = value;
  }
  return record;
}

/** Later headers replace earlier ones, also when upper and lower case differ. */
function mergeHeaders(...sources: (object | undefined)[]): Headers {
  // The key is the lower-case name, the value keeps the spelling of the last source: "TENANTID"
  // replaces "tenantId".
  const merged = new Map<string, [name: string, value: unknown]>();
  for (const source of sources) {
    for (const [name, value] of Object.entries(source ?? {})) merged.set(name.toLowerCase(), [name, value]);
  }
  return Object.fromEntries(merged.values());
}

/** A string is sent unchanged. A missing JSON body is sent as {}. */
export function serializeDataIfNeeded(
  body: unknown,
  options: RequestOptions,
  configuration: Configuration = new Configuration(),
): unknown {
  if (typeof body === 'string') return body;
  const headers = Object.entries(options.headers ?? {});
  // Reads the merged headers, so a content type given in the call decides about the serialization.
  const contentType = headers.find(([name]) => name.toLowerCase() === 'content-type')?.[1];
  return configuration.isJsonMime(String(contentType)) ? JSON.stringify(body ?? {}) : body;
}
