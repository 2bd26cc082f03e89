import type { IncomingHttpHeaders } from 'node:http';

import type { ApiDefinition, BaseAPI } from '@/api/client/defineApi';

import type { User } from '../../data/users';
import type { World } from '../../data/world';
import type { Sandbox } from '../../Sandbox';

/** One request to an operation, as its handler sees it. */
export interface RestCall {
  /** Values of the path's placeholders. */
  params: Record<string, string>;
  /** Keys as on the wire, brackets included: `query.get('filter[type]')`, `query.getAll('tags[]')`. */
  query: URLSearchParams;
  /** Decoded JSON, or the text of any other body. */
  body: unknown;
  /** Fields and files of a multipart body; empty for every other body. */
  form: FormData;
  headers: IncomingHttpHeaders;
  /** Whose access token came along. */
  user: User | null;
  /** The same where there must be one; refuses a guest. */
  requireUser(): User;
  world: World;
  sandbox: Sandbox;
  /** Address under which the caller reached the sandbox, for links in answers. */
  origin: string;
}

/** Gives the answer's body: anything JSON can hold, a `FileAnswer`, or nothing for status 204. */
export type Handler = ((call: RestCall) => unknown) & { isOpenToGuests?: true };

/** By operation name; "Group.operation" where two groups of a service share a name. */
export type Handlers = Record<string, Handler>;

type AnswerOf<Method> = Method extends (...args: never[]) => Promise<{ data: infer Data }> ? Data : unknown;

type HandlersOf<Api> = {
  [Name in Exclude<keyof Api, keyof BaseAPI>]?: ((
    call: RestCall,
  ) => AnswerOf<Api[Name]> | Promise<AnswerOf<Api[Name]>>) & { isOpenToGuests?: true };
};

/** Handlers of one API class, whose answers must be what its callers are told to expect. */
export function handlersFor<Api>(
  { definition }: { new (...args: never[]): Api; definition: ApiDefinition },
  handlers: HandlersOf<Api>,
): Handlers {
  return Object.fromEntries(
    Object.entries(handlers).map(([name, handler]) => [`${definition.group}.${name}`, handler as Handler]),
  );
}

/** For what guests may read or do although the operation's table marks it as secured. */
export function openToGuests<Answer>(handler: (call: RestCall) => Answer) {
  return Object.assign((call: RestCall) => handler(call), { isOpenToGuests: true as const });
}

export class FileAnswer {
  constructor(
    readonly type: string,
    readonly bytes: Uint8Array,
    readonly fileName?: string,
  ) {}
}

/** The page that `page[take]` and `page[skip]` (or the bare words) ask for, with the meta record to page by. */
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
