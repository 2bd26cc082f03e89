/*
 * Builds the list of operations that the router serves by joining the app's API tables with the
 * sandbox's handler modules. Both sides are found by scanning folders, so the names of files and
 * folders matter: a handler file or folder must be named after its service. After the join,
 * handlers that no operation uses are printed, and operations without a handler stay in the list
 * with `handler` undefined.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { ApiDefinition } from '@/api/client/defineApi';
import { type Route, routesOf } from '@/api/client/routes';

import type { Handler, Handlers } from './handler';
import { importFolder } from './importFolder';

const API_FOLDER = join(__dirname, '../../../app/api');
const HANDLER_FOLDER = join(__dirname, '../handlers');

type ApiWithTable = { definition: ApiDefinition };

export interface RestOperation extends Route {
  /** "service.Group.operation" */
  id: string;
  isSecured: boolean;
  handler: Handler | undefined;
}

/** All operations of the app's API tables, with their handlers if they exist. */
export function loadOperations(print: (text: string) => void): RestOperation[] {
  const handlers = loadHandlers();
  const operations = loadApis().flatMap((api) =>
    routesOf([api]).map((route) => {
      // Undefined if the service has no handler module; its operations are then listed without
      // handlers.
      const own = handlers.get(route.service);
      const fullName = `${route.group}.${route.operation}`;
      // The name with the group wins over the bare one, so two groups of a service can have
      // operations with the same name. `handlersFor` produces the names with the group.
      return {
        ...route,
        id: `${route.service}.${fullName}`,
        isSecured: api.definition.operations[route.operation]?.secured ?? false,
        handler: own?.[fullName] ?? own?.[route.operation],
      };
    }),
  );
  reportStrayHandlers(handlers, operations, print);
  return operations;
}

/** A service has one file or a folder. Modules without `handlers` are helpers. */
function loadHandlers(): Map<string, Handlers> {
  const services = new Map(
    importFolder(HANDLER_FOLDER).map(({ name, exports }) => [name, (exports.handlers ?? {}) as Handlers]),
  );
  for (const name of listFolders(HANDLER_FOLDER)) {
    const topics = importFolder(join(HANDLER_FOLDER, name)).map(
      ({ exports }) => exports.handlers as Handlers,
    );
    // Joins the handlers of a service's own file and of its folder. If a name occurs twice, the
    // later module replaces the earlier one.
    services.set(name, Object.assign({}, services.get(name), ...topics));
  }
  return services;
}

function listFolders(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) =>
    entry.isDirectory() ? entry.name : [],
  );
}

function loadApis(): ApiWithTable[] {
  const modules = listFolders(API_FOLDER)
    .filter((name) => name !== 'client')
    .flatMap((name) => importFolder(join(API_FOLDER, name)));
  // A class exported by more than one module must count once, or its operations would be listed
  // twice.
  return [...new Set(modules.flatMap(({ exports }) => Object.values(exports).filter(isApi)))];
}

function isApi(value: unknown): value is ApiWithTable {
  // API classes are functions with a static `definition`. The type check comes first, because `in`
  // throws on primitive values.
  return typeof value === 'function' && 'definition' in value;
}

/** Reports misspelt handler names. Otherwise they would only look like missing handlers. */
function reportStrayHandlers(
  handlers: Map<string, Handlers>,
  operations: RestOperation[],
  print: (text: string) => void,
): void {
  // Compares the functions, not the names, so a handler counts as used under either form of its
  // name.
  const used = new Set(operations.map(({ handler }) => handler));
  for (const [service, own] of handlers) {
    for (const [name, handler] of Object.entries(own)) {
      if (!used.has(handler)) print(`!! sandbox/rest/handlers/${service}: no operation is named "${name}"`);
    }
  }
}
