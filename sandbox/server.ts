/*
 * Assembles the sandbox: one Fastify app carries the routes of all services, and one `Sandbox`
 * object holds the state that they share. Requests pass through the hooks first, which record them
 * and can apply faults, and then reach their route. The two channels attached to the HTTP server
 * run beside these routes and are closed separately.
 */
import fastify, { type FastifyInstance } from 'fastify';

import { addIdentityRoutes } from './auth/identityRoutes';
import { LoginRequests } from './auth/LoginRequests';
import { addOauthRoutes } from './auth/oauthRoutes';
import { addProfileRoutes } from './auth/profileRoutes';
import { addCarRoutes } from './car/carRoutes';
import { addServicePageRoutes } from './car/servicePage';
import { addCommunityRoutes } from './control/communityRoutes';
import { addControlRoutes } from './control/controlRoutes';
import { addJobRoutes } from './control/jobRoutes';
import { addShopRoutes } from './control/shopRoutes';
import { addExternalRoutes } from './external/externalRoutes';
import { addManualFileRoutes } from './external/manualFiles';
import { addMapRoutes } from './external/map/mapRoutes';
import { addPageRoutes } from './external/pages';
import { addPaymentRoutes } from './external/payments';
import { addTermsRoutes } from './external/termsRoutes';
import { acceptAnyBody } from './http/body';
import { addCors } from './http/cors';
import { addClipRoutes } from './pictures/clips';
import { addPictureRoutes } from './pictures/pictures';
import { addAnimationRoutes } from './pictures/snowfall';
import { handleErrors } from './Refusal';
import { catchUpWithJobs } from './rest/jobRunner';
import { loadOperations } from './rest/routing/loadOperations';
import { addRestRoutes } from './rest/routing/router';
import { addUploadRoutes } from './rest/uploads';
import { Sandbox } from './Sandbox';
import { DEFAULT_PORT, getBuildSettings } from './settings';
import { addSettingRoutes } from './unit/settings';
import { addUnitRoutes } from './unit/unitRoutes';

/**
 * 209,715,200 bytes. Fastify's own limit of 1 MiB would reject larger uploads with status 413.
 */
const MAX_UPLOAD_BYTES = 200 * 1024 * 1024;

export interface RunningSandbox {
  url: string;
  /** Build settings with which an app connects to this sandbox. */
  settings: Record<string, string>;
  close: () => Promise<void>;
}

/** Starts all services, on loopback only. Port 0 selects a free port. */
export async function startSandbox({ port = DEFAULT_PORT, quiet = false } = {}): Promise<RunningSandbox> {
  const sandbox = new Sandbox(quiet ? () => undefined : console.log);
  // `forceCloseConnections` ends idle keep-alive connections on `close`, which could otherwise
  // hold up the shutdown.
  const app = fastify({ bodyLimit: MAX_UPLOAD_BYTES, forceCloseConnections: true });

  acceptAnyBody(app);
  addCors(app);
  addHooks(app, sandbox);

  // Both route groups need the same instance: a sign-in gets its login challenge from the OAuth
  // routes and then hands it to the identity routes.
  const loginRequests = new LoginRequests();
  addOauthRoutes(app, sandbox, loginRequests);
  addIdentityRoutes(app, sandbox, loginRequests);
  addProfileRoutes(app, sandbox);
  addControlRoutes(app, sandbox);
  addJobRoutes(app, sandbox);
  addShopRoutes(app, sandbox);
  addCommunityRoutes(app, sandbox);
  addCarRoutes(app, sandbox);
  addUnitRoutes(app, sandbox);
  addServicePageRoutes(app);
  addMapRoutes(app);
  addExternalRoutes(app);
  addPageRoutes(app);
  addTermsRoutes(app);
  addManualFileRoutes(app, sandbox);
  addPaymentRoutes(app, sandbox);
  addSettingRoutes(app, sandbox);
  addPictureRoutes(app);
  addClipRoutes(app);
  addAnimationRoutes(app);
  addUploadRoutes(app, sandbox);
  addRestRoutes(app, sandbox, loadOperations(sandbox.print));

  // Attached before `listen`, so that no early connection can miss them.
  sandbox.gateway.attach(app.server);
  sandbox.carUpdates.attach(app.server);
  // Returns the address with the actual port, which is not known earlier when `port` is 0.
  const url = await app.listen({ port, host: '127.0.0.1' });
  return {
    url,
    settings: getBuildSettings(url),
    close: async () => {
      sandbox.gateway.close();
      sandbox.carUpdates.close();
      await app.close();
      // Comes last, when the server no longer takes requests that could start new work on a unit.
      sandbox.units.cancelAll();
    },
  };
}

function addHooks(app: FastifyInstance, sandbox: Sandbox): void {
  const isControl = (url: string) => url.startsWith('/sandbox/');

  app.addHook('onRequest', async (request, reply) => {
    // Stands above the control check, so control requests see the finished jobs too.
    catchUpWithJobs(sandbox.world);
    // Control requests stay out of the journal, and request faults do not reach them, so a broad
    // fault cannot block the call that resets it.
    if (isControl(request.url)) return undefined;
    sandbox.journal.add(request);
    return sandbox.faults.apply(request, reply);
  });
  app.addHook('onSend', (request, reply, payload, done) => {
    // If `allowsResponse` returns false, `done` is not called and Fastify does not send the reply.
    if (sandbox.faults.allowsResponse(request, reply)) done(null, sandbox.faults.damage(request, payload));
  });
  app.addHook('onResponse', async (request, reply) => {
    // Runs after the reply has gone out, so the status is final, including one set by a fault or
    // an error.
    sandbox.journal.complete(request, { status: reply.statusCode });
  });
  handleErrors(app, sandbox.print);
}
