/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';

import { users } from '../data/users';
import { startSandbox, type RunningSandbox } from '../server';
import { createClient, START_TIMEOUT_MS, type TestClient } from '../testing';

/**
 * Two different users, so that an event for one can be shown not to reach the other.
 */
const [owner, friend] = users;

let sandbox: RunningSandbox;
let client: TestClient;
const sockets: Socket[] = [];

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  client = createClient(sandbox);
}, START_TIMEOUT_MS);
// splice(0) empties the shared list while returning its sockets, so each one is disconnected once
// and the next test starts with none.
afterEach(() => sockets.splice(0).forEach((socket) => socket.disconnect()));
afterAll(() => sandbox.close());

/** Resolves when the gateway accepts the connection, rejects with its error. */
function connect(token: string | null): Promise<Socket> {
  // Closing a connection during its transport upgrade would keep the process alive, so there is no upgrade.
  const transports = ['websocket'];
  // Without forceNew the client could share one connection between calls for the same URL,
  // although their tokens differ. Without reconnection a refused or dropped socket stays closed.
  const socket = io(sandbox.url, { auth: { token }, transports, forceNew: true, reconnection: false });
  // Registered before the outcome is known, so that refused sockets are cleaned up too.
  sockets.push(socket);
  return new Promise((resolve, reject) => {
    socket.on('connect', () => resolve(socket));
    socket.on('connect_error', reject);
  });
}

/**
 * Listens from the moment of the call, so it has to be called before the event is triggered. It
 * resolves with the first event only.
 */
const next = (socket: Socket, event: string) =>
  new Promise<unknown>((resolve) => {
    socket.once(event, resolve);
  });

it('accepts valid tokens and guests, and rejects invalid tokens', async () => {
  const { access_token: token } = await client.signIn(owner!);
  await connect(token);
  await connect(null);
  // The length and the beginning stay as they were, so the replaced end of the token is what
  // causes the refusal.
  await expect(connect(`${token.slice(0, -6)}AAAAAA`)).rejects.toThrow('Unauthorized');
});

it('pushes a user event only to that user', async () => {
  const own = await connect((await client.signIn(owner!)).access_token);
  const others = [await connect((await client.signIn(friend!)).access_token), await connect(null)];
  const unexpectedEvent = jest.fn();
  // onAny reports events of any name, so a push under a wrong name would be noticed as well.
  others.forEach((socket) => socket.onAny(unexpectedEvent));

  const received = next(own, 'SO:90102');
  await client.call('POST', '/sandbox/gateway/push', {
    event: 'SO:90102',
    payload: { armed: true },
    phone: owner!.phone,
  });
  // The owner's event is awaited first. Checking the other sockets before the push has been
  // delivered would prove nothing.
  expect(await received).toEqual({ armed: true });
  expect(unexpectedEvent).not.toHaveBeenCalled();
});

it('delivers posts to the other members of a room', async () => {
  const [app, page] = [await connect(null), await connect(null)];
  const enter = { type: 'room-enter', room: 'car-paint-1' };
  const post = { type: 'room-post', room: 'car-paint-1', recipientTopic: 'car-paint' };
  page.emit('ws-gateway', enter);
  app.emit('ws-gateway', enter);
  // Messages of two connections can arrive in another order.
  const countMembers = async () =>
    (await client.call('GET', '/sandbox/gateway')).body.filter(({ rooms }: { rooms: string[] }) =>
      rooms.includes(enter.room),
    ).length;
  // A post sent before both sockets have entered could miss one of them, so the loop asks the
  // gateway until it lists two members.
  while ((await countMembers()) < 2) await new Promise((resolve) => setTimeout(resolve, 10));

  // Both listeners are set before the first post. If the gateway echoed a post to its sender,
  // atApp would resolve with the "color" command and the last check would fail.
  const atPage = next(page, 'car-paint');
  const atApp = next(app, 'car-paint');
  // A reserved event name must not crash the gateway.
  app.emit('ws-gateway', { ...post, recipientTopic: 'disconnect' });
  app.emit('ws-gateway', { ...post, payload: { command: 'color', value: '#000000' } });
  expect(await atPage).toEqual({ command: 'color', value: '#000000' });
  page.emit('ws-gateway', { ...post, payload: { command: 'web-ready' } });
  expect(await atApp).toEqual({ command: 'web-ready' });
});

it('breaks a connection at once, also between two polling requests', async () => {
  // Plain requests replace the client here, because they leave a moment in which the connection
  // exists but no request is open.
  const address = `${sandbox.url}/socket.io/?EIO=4&transport=polling`;
  // The reply is the packet type "0" followed by JSON, hence the slice by one character.
  const opening = await (await fetch(address)).text();
  const { sid } = JSON.parse(opening.slice(1)) as { sid: string };
  // "40" asks to join the default namespace: "4" marks a message and "0" a connect packet.
  await fetch(`${address}&sid=${sid}`, { method: 'POST', body: '40' });
  // The answer repeats "40" before its JSON. Its sid is the id of the socket, which the gateway
  // lists, and differs from the sid that addresses the polling requests.
  const welcome = await (await fetch(`${address}&sid=${sid}`)).text();
  const listConnections = async () => (await client.call('GET', '/sandbox/gateway')).body;
  expect(await listConnections()).toContainEqual(
    expect.objectContaining({ id: JSON.parse(welcome.slice(2)).sid }),
  );

  // No polling request is waiting now, so the gateway has to forget the connection without one to
  // answer.
  await client.call('POST', '/sandbox/gateway/drop', {});
  expect(await listConnections()).toEqual([]);
});
