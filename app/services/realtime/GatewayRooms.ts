import type { Socket } from 'socket.io-client';

import { GATEWAY_TOPIC } from '@/services/constants/protocol';

/** All messages are sent with the event name `GATEWAY_TOPIC`. */
export type GatewayRoomMessage =
  | { type: 'room-enter' | 'room-leave'; room: string }
  | { type: 'room-post'; room: string; recipientTopic: string; payload: unknown };

/** Counts the components that use each room. The connection stays in a room until the last of them leaves. */
export class GatewayRooms {
  private readonly holders = new Map<string, number>();

  private isNeededElsewhere = false;

  constructor(private readonly socket: Pick<Socket, 'connected' | 'connect' | 'disconnect' | 'emit'>) {}

  /** Whether something other than the rooms needs the connection. */
  setNeededElsewhere(isNeeded: boolean): void {
    this.isNeededElsewhere = isNeeded;
  }

  isConnectionNeeded = (): boolean => this.holders.size > 0 || this.isNeededElsewhere;

  enterRoom = (room: string): void => {
    this.join(room);
    this.holders.set(room, this.countHolders(room) + 1);
  };

  leaveRoom = (room: string): void => {
    if (!this.socket.connected) this.socket.connect();
    if (this.countHolders(room) > 1) {
      this.holders.set(room, this.countHolders(room) - 1);
      return;
    }
    this.send({ type: 'room-leave', room });
    this.holders.delete(room);
    if (!this.isConnectionNeeded()) this.socket.disconnect();
  };

  postToRoom = (room: string, recipientTopic: string, payload: unknown): void => {
    this.join(room);
    if (!this.countHolders(room)) this.holders.set(room, 1);
    this.send({ type: 'room-post', room, recipientTopic, payload });
  };

  /** After a reconnect the gateway has forgotten all rooms. */
  enterHeldRooms = (): void => {
    this.holders.forEach((_, room) => this.send({ type: 'room-enter', room }));
  };

  private countHolders(room: string): number {
    return this.holders.get(room) ?? 0;
  }

  private join(room: string): void {
    const isOpen = this.socket.connected;
    if (!isOpen) this.socket.connect();
    if (!isOpen || !this.countHolders(room)) this.send({ type: 'room-enter', room });
  }

  private send(message: GatewayRoomMessage): void {
    this.socket.emit(GATEWAY_TOPIC, message);
  }
}
