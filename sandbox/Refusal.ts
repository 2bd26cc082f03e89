import type { FastifyError, FastifyInstance } from 'fastify';

/** An error response. Throw it anywhere in a route's code to send it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`Refused with status ${status}`);
  }
}

/** The error body that the identity service and the backend share. */
export function refuse(status: number, code: string, message: string, error?: unknown): never {
  throw new Refusal(status, { code, message, ...(error === undefined ? {} : { error }) });
}

export function refuseUnauthorized(): never {
  throw new Refusal(401, { statusCode: 401, message: 'Unauthorized' });
}

/** Some services report an error with status 200: the client sees it only in the body. */
export function refuseWithStatus200(body: unknown): never {
  throw new Refusal(200, body);
}

export function handleErrors(app: FastifyInstance, print: (text: string) => void): void {
  app.setErrorHandler((error: FastifyError | Refusal, _request, reply) => {
    if (error instanceof Refusal) {
      return reply.code(error.status).type('application/json').send(JSON.stringify(error.body));
    }
    const status = error.statusCode ?? 500;
    if (status >= 500) print(`!! ${error.stack}`);
    return reply.code(status).send({ code: 'server_error', message: error.message });
  });
}
