/*
 * Keeps the one current world and the services around it for route code to share. Services that
 * need the world get a function that returns it, so they follow when reset puts a new object in
 * its place. Routes also ask here who sent a request, first by access token and then by session.
 */
import type { FastifyRequest } from 'fastify';

import { SessionStore } from './auth/SessionStore';
import { TokenIssuer } from './auth/TokenIssuer';
import { VerificationFlows } from './auth/VerificationFlows';
import { CarUpdates } from './car/CarUpdates';
import { FaultRules } from './control/FaultRules';
import { Journal } from './control/Journal';
import type { User } from './data/users';
import { createWorld, type World } from './data/world';
import { Gateway } from './gateway/Gateway';
import { Units } from './unit/Units';

/** State and services that all parts of one running sandbox share. */
export class Sandbox {
  world: World = createWorld();
  readonly tokens = new TokenIssuer(() => this.world);
  readonly sessions = new SessionStore();
  readonly verifications: VerificationFlows;
  readonly gateway = new Gateway(this.tokens);
  readonly carUpdates = new CarUpdates(() => this.world);
  readonly units = new Units(() => this.world, this.gateway);
  readonly journal = new Journal();
  readonly faults = new FaultRules();

  constructor(readonly print: (text: string) => void) {
    this.verifications = new VerificationFlows(print);
  }

  /** Restores seeds and settings. Issued tokens stay valid, so signed-in users stay signed in. */
  reset(): void {
    // Runs while the old world is still in place; announceAll comes last, so its getter returns
    // the new one.
    this.units.cancelAll();
    this.world = createWorld();
    this.tokens.resetLife();
    this.verifications.reset();
    this.journal.clear();
    this.faults.clear();
    this.carUpdates.announceAll();
  }

  async findBearer(request: FastifyRequest): Promise<User | null> {
    const token = readBearerToken(request);
    return token ? this.tokens.readUser(token) : null;
  }

  /** Requests without an access token may carry a session of the identity service instead. */
  async findSignedIn(request: FastifyRequest): Promise<User | null> {
    const bearer = await this.findBearer(request);
    if (bearer) return bearer;
    // Without a session the wanted id is undefined, which matches no user. A session whose user is
    // gone from the world also gives null.
    const session = this.sessions.find(request);
    return this.world.users.find(({ id }) => id === session?.userId) ?? null;
  }
}

export function readBearerToken(request: FastifyRequest): string | null {
  // "bearer abc" gives "abc"; a missing header or another scheme gives null.
  return /^Bearer (.+)$/i.exec(request.headers.authorization ?? '')?.[1] ?? null;
}
