import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

import type { TokenIssuer } from '../auth/TokenIssuer';

const TOPIC = 'ws-gateway';
/** Socket.IO throws when an event with one of these names is sent. */
const RESERVED_EVENTS = new Set([
  'connect',
  'connect_error',
  'disconnect',
  'disconnecting',
  'newListener',
  'removeListener',
]);

export interface GatewayPush {
  event: string;
  payload?: unknown;
  /** Only connections of this user. Without it, all signed-in users. */
  userId?: string;
  /** Only members of this room, including guests. */
  room?: string;
}

/** The realtime gateway. Guests and users can join rooms, signed-in users also receive pushes. */
export class Gateway {
  private server: Server | null = null;

  constructor(private tokens: TokenIssuer) {}

  attach(http: HttpServer): void {
    this.server = new Server(http, { cors: { origin: true, credentials: true } });
    this.server.use(async (socket, next) => {
      const token: unknown = socket.handshake.auth.token;
      if (token === null || token === undefined) return next();
      const user = typeof token === 'string' ? await this.tokens.readUser(token) : null;
      if (!user) return next(new Error('Unauthorized'));
      socket.data.userId = user.id;
      await socket.join([userRoom(user.id), SIGNED_IN]);
      return next();
    });
    this.server.on('connection', (socket) => {
      socket.on(TOPIC, (message: unknown) => handleMessage(socket, message));
    });
  }

  push({ event, payload, userId, room }: GatewayPush): boolean {
    if (!this.server || RESERVED_EVENTS.has(event)) return false;
    const target =
      room !== undefined ? memberRoom(room) : userId !== undefined ? userRoom(userId) : SIGNED_IN;
    return this.server.to(target).emit(event, payload);
  }

  list(): { id: string; userId: string | null; rooms: string[] }[] {
    return [...(this.server?.sockets.sockets.values() ?? [])].map((socket) => ({
      id: socket.id,
      userId: (socket.data.userId as string | undefined) ?? null,
      rooms: [...socket.rooms].flatMap((name) =>
        name.startsWith(MEMBER) ? [name.slice(MEMBER.length)] : [],
      ),
    }));
  }

  /** Breaks all connections like a network failure, so that clients reconnect by themselves. */
  drop(): void {
    // Without `true`, a polling client notices it only at its next request, up to 30 s later.
    for (const socket of this.server?.sockets.sockets.values() ?? []) socket.conn.close(true);
  }

  /** Does not close the HTTP server: its creator does. */
  close(): void {
    this.server?.disconnectSockets(true);
    this.server?.engine.close();
  }
}

/** Prefixes prevent that a room name chosen by a client equals one of the gateway's own groups. */
const MEMBER = 'room:';
const SIGNED_IN = 'signed-in';
const memberRoom = (room: string) => `${MEMBER}${room}`;
const userRoom = (userId: string) => `user:${userId}`;

function handleMessage(socket: Socket, message: unknown): void {
  if (message === null || typeof message !== 'object') return;
  const { type, room, recipientTopic, payload } = message as Record<string, unknown>;
  if (typeof room !== 'string') return;
  const name = memberRoom(room);
  if (type === 'room-enter') void socket.join(name);
  if (type === 'room-leave') void socket.leave(name);
  const isTopic = typeof recipientTopic === 'string' && !RESERVED_EVENTS.has(recipientTopic);
  if (type === 'room-post' && isTopic && socket.rooms.has(name)) {
    socket.to(name).emit(recipientTopic, payload);
  }
}
