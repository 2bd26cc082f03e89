import type { IncomingHttpHeaders } from 'node:http';

import type { ApiDefinition, BaseAPI } from '@/api/client/defineApi';

import type { User } from '../../data/users';
import type { World } from '../../data/world';
import type { Sandbox } from '../../Sandbox';

export interface RestCall {
  /** Values of the placeholders in the path. */
  params: Record<string, string>;
  /** Keys as in the URL, with brackets: `query.get('filter[type]')`, `query.getAll('tags[]')`. */
  query: URLSearchParams;
  /** Parsed JSON, or the text of other bodies. */
  body: unknown;
  /** Fields and files of a multipart body, otherwise empty. */
  form: FormData;
  headers: IncomingHttpHeaders;
  /** The user of the access token, or null for a guest. */
  user: User | null;
  /** Returns the user, or rejects a guest with 401. */
  requireUser(): User;
  world: World;
  sandbox: Sandbox;
  /** The origin that the client used for this request. Use it for URLs in responses. */
  origin: string;
}

/** Returns the response body: JSON data, a `FileResponse`, or undefined for status 204. */
export type Handler = ((call: RestCall) => unknown) & { isOpenToGuests?: true };

/** By operation name. If two groups of a service have the same name, "Group.operation". */
export type Handlers = Record<string, Handler>;

type ResponseOf<Method> = Method extends (...args: never[]) => Promise<{ data: infer Data }> ? Data : unknown;

type HandlersOf<Api> = {
  [Name in Exclude<keyof Api, keyof BaseAPI>]?: ((
    call: RestCall,
  ) => ResponseOf<Api[Name]> | Promise<ResponseOf<Api[Name]>>) & { isOpenToGuests?: true };
};

/** Handlers for one API class. The compiler checks their return types against the operations. */
export function handlersFor<Api>(
  { definition }: { new (...args: never[]): Api; definition: ApiDefinition },
  handlers: HandlersOf<Api>,
): Handlers {
  return Object.fromEntries(
    Object.entries(handlers).map(([name, handler]) => [`${definition.group}.${name}`, handler as Handler]),
  );
}

/** For secured operations that also accept guests. */
export function openToGuests<Body>(handler: (call: RestCall) => Body) {
  return Object.assign((call: RestCall) => handler(call), { isOpenToGuests: true as const });
}

export class FileResponse {
  constructor(
    readonly type: string,
    readonly bytes: Uint8Array,
    readonly fileName?: string,
  ) {}
}

/** The page for `page[take]` and `page[skip]` (or `take` and `skip`), with `meta` for the next one. */
export function paginate<Item>(items: readonly Item[], query: URLSearchParams) {
  const skip = readCount(query.get('page[skip]') ?? query.get('skip'), 0);
  const take = readCount(query.get('page[take]') ?? query.get('take'), 20);
  const data = items.slice(skip, skip + take);
  return { data, meta: { skip, take, count: items.length, isLast: skip + data.length >= items.length } };
}

function readCount(text: string | null, fallback: number): number {
  const count = Number(text ?? fallback);
  return Number.isInteger(count) && count >= 0 ? count : fallback;
}
