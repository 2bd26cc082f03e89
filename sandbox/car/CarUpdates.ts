/*
 * Pushes car states to connected phones over WebSocket. The handshake supplies a token, resolved
 * once to a user, and a VIN, which selects the car. `announce` sends the current state and sets a
 * timer that calls it again when the next timed function ends, so the chain runs until none is
 * left.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

import { findBoundCar, findTokenHolder } from './platform';
import { endTimedFunctions, showState } from './SimulatedCar';
import type { World } from '../data/world';

export class CarUpdates {
  private server: Server | null = null;
  /**
   * By VIN, at most one pending timer per car.
   */
  private timers = new Map<string, NodeJS.Timeout>();

  constructor(private getWorld: () => World) {}

  attach(http: HttpServer): void {
    this.server = new Server(http, { path: '/sandbox/car-updates', transports: ['websocket'] });
    this.server.use((socket, next) => {
      socket.data.userId = findTokenHolder(this.getWorld(), socket.handshake.auth.token);
      next(socket.data.userId ? undefined : new Error('Unauthorized'));
    });
    // Send the state on connect: a phone that reconnects has missed updates.
    this.server.on('connection', (socket) => this.sendState(socket));
  }

  /** Pushes the state now, and again when a timed function, like the climate, switches off. */
  announce(vin: string): void {
    for (const socket of this.server?.sockets.sockets.values() ?? []) {
      if (socket.handshake.auth.vin === vin) this.sendState(socket);
    }
    clearTimeout(this.timers.get(vin));
    // The minimum of no values is `Infinity`, which means that nothing is running.
    const nextEnd = Math.min(...Object.values(this.getWorld().simulatedCars[vin]?.endsAt ?? {}));
    if (nextEnd === Infinity) return;
    const atNextEnd = () => {
      // Read again here: a reset may have replaced the car.
      const car = this.getWorld().simulatedCars[vin];
      // Even if the timer fires slightly early, `nextEnd` still counts as reached.
      if (car) endTimedFunctions(car, Math.max(nextEnd, Date.now()));
      this.announce(vin);
    };
    // `unref` keeps a waiting timer from holding the process open.
    this.timers.set(vin, setTimeout(atNextEnd, nextEnd - Date.now()).unref());
  }

  announceAll(): void {
    this.server?.sockets.sockets.forEach((socket) => this.sendState(socket));
  }

  close(): void {
    this.timers.forEach(clearTimeout);
    this.server?.disconnectSockets(true);
    this.server?.engine.close();
  }

  private sendState(socket: Socket): void {
    // The binding is looked up for each push, so a user who is no longer bound receives nothing.
    const car = findBoundCar(this.getWorld(), socket.data.userId as string, socket.handshake.auth.vin);
    if (car) socket.emit('state', showState(car));
  }
}
