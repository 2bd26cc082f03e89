/*
 * Takes each request through a fixed path: find the operation, read the body and the user, check
 * access, run the handler and send its result. `readCall` gathers everything a handler may need in
 * one `RestCall`, so handlers don't touch the request or the reply. Failures are thrown as
 * `Refusal`.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { FileResponse, type RestCall } from './handler';
import type { RestOperation } from './loadOperations';
import { RouteTable } from './RouteTable';
import { readBody } from '../../http/body';
import { ORIGIN } from '../../pictures/pictures';
import { Refusal, refuseUnauthorized } from '../../Refusal';
import type { Sandbox } from '../../Sandbox';

/** Handles all paths that no other part of the sandbox handles. */
export function addRestRoutes(app: FastifyInstance, sandbox: Sandbox, operations: RestOperation[]): void {
  const table = new RouteTable(operations);

  app.route({
    method: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    url: '/*',
    handler: async (request, reply) => {
      const found = findOperation(table, request);
      if (!found) {
        const address = `${request.method} ${request.url.split('?')[0]}`;
        sandbox.print(`!! No operation has the address ${address}`);
        throw new Refusal(404, { code: 'bad_request', message: `The sandbox has no route for ${address}` });
      }
      const { route: operation, params } = found;
      // Noted before the body is read, so that the journal names the operation even if a later
      // step refuses the request.
      sandbox.journal.complete(request, { operation: operation.id });
      const call = await readCall(request, params, sandbox);
      // Comes before the check for a handler: a guest gets 401 from a secured operation even if it
      // has no handler.
      if (operation.isSecured && !operation.handler?.isOpenToGuests) call.requireUser();
      if (!operation.handler) {
        sandbox.print(`!! No handler for ${operation.id}`);
        throw new Refusal(501, { code: 'server_error', message: `${operation.id} has no handler` });
      }
      return sendResponse(reply, await operation.handler(call), call.origin);
    },
  });
}

function findOperation(table: RouteTable<RestOperation>, request: FastifyRequest) {
  try {
    return table.find(request.method, request.url.split('?')[0] ?? '');
  } catch {
    // A broken escape such as "%ZZ" makes the decoding throw; the client gets 400 for it.
    throw new Refusal(400, { code: 'bad_request', message: 'The address cannot be decoded' });
  }
}

async function readCall(
  request: FastifyRequest,
  params: Record<string, string>,
  sandbox: Sandbox,
): Promise<RestCall> {
  const body = await readBody(request);
  sandbox.journal.setBody(request, body);
  const user = await sandbox.findBearer(request);
  return {
    params,
    query: new URL(request.url, 'http://sandbox').searchParams,
    body: body instanceof FormData ? undefined : body,
    form: body instanceof FormData ? body : new FormData(),
    headers: request.headers,
    user,
    // A guest is no error at this point. The 401 is thrown only when the router or a handler asks
    // for the user.
    requireUser: () => user ?? refuseUnauthorized(),
    world: sandbox.world,
    sandbox,
    origin: `http://${request.host}`,
  };
}

function sendResponse(reply: FastifyReply, response: unknown, origin: string): FastifyReply {
  // Only undefined means "no content"; a handler that returns null sends the JSON text "null".
  if (response === undefined) return reply.code(204).send();
  if (response instanceof FileResponse) {
    if (response.fileName) {
      // Headers cannot carry all characters, so the name is percent-encoded: "ё.pdf" is sent as
      // "%D1%91.pdf".
      const name = encodeURIComponent(response.fileName);
      reply.header('content-disposition', `attachment; filename*=UTF-8''${name}`);
    }
    return reply.type(response.type).send(Buffer.from(response.bytes));
  }
  // Stored data holds URLs with a fixed origin. Replacing it in the finished text reaches every
  // nested field, so the client gets addresses on the host it used itself.
  return reply.type('application/json').send(JSON.stringify(response).replaceAll(ORIGIN, origin));
}
