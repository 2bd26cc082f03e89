import { GatewayRooms } from './GatewayRooms';

function createRooms({ isOpen = true, hasUnits = false } = {}) {
  const calls: string[] = [];
  const socket = {
    connected: isOpen,
    connect: () => calls.push('open'),
    disconnect: () => calls.push('close'),
    emit: (_: string, message: { type: string }) => calls.push(message.type),
  };
  const rooms = new GatewayRooms(socket as never);
  rooms.setNeededElsewhere(hasUnits);
  return { calls, rooms, socket };
}

test('enters a room once for several users, and disconnects when the last one leaves', () => {
  const { calls, rooms } = createRooms();
  rooms.enterRoom('a');
  rooms.enterRoom('a');
  rooms.leaveRoom('a');
  expect(calls).toEqual(['room-enter']);
  rooms.leaveRoom('a');
  expect(calls).toEqual(['room-enter', 'room-leave', 'close']);
});

test('enters the room for a post if necessary, without changing other counts', () => {
  const { calls, rooms } = createRooms({ hasUnits: true });
  rooms.postToRoom('a', 'topic', 1);
  rooms.postToRoom('a', 'topic', 2);
  rooms.leaveRoom('a');
  expect(calls).toEqual(['room-enter', 'room-post', 'room-post', 'room-leave']);
});

test('enters all rooms again after a reconnect, without changing the counts', () => {
  const { calls, rooms, socket } = createRooms({ isOpen: false });
  rooms.enterRoom('a');
  rooms.enterRoom('a');
  rooms.enterRoom('b');
  socket.connected = true;
  calls.length = 0;
  rooms.enterHeldRooms();
  expect(calls).toEqual(['room-enter', 'room-enter']);
  rooms.leaveRoom('b');
  expect(calls.at(-1)).toBe('room-leave');
  rooms.leaveRoom('a');
  expect(calls).toHaveLength(3);
});
