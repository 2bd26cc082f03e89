/*
 * Tests how the hook talks to the web page, with a real form and fake room functions. `setUp`
 * mounts the hook with the stickers a and b and records each post as a "command value" string, so
 * a test can compare the whole sequence. `sendWebReady` plays the part of the page by calling the
 * listeners that the hook has put on the socket, so it works only while the hook is mounted.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useForm } from 'react-hook-form';

import type { CarStickerResponse } from '@/api/content/carRecords';
import { socket } from '@/services/realtime/socket';
import { WebSocketsContext } from '@/services/realtime/useWebSockets';

import { carPaintDefaultValues } from './carPaintForm';
import { type CarPaintMessage, useCarPaintPage } from './useCarPaintPage';

/**
 * `internalId` differs from `id`, so the recorded posts show which of the two the page receives.
 */
const sticker = (id: string): CarStickerResponse => ({
  id,
  internalId: `page-${id}`,
  externalId: id,
  name: id,
});
const sendWebReady = () =>
  act(() => socket.listeners('car-paint').forEach((listen) => listen({ command: 'web-ready' })));

function setUp() {
  const posts: string[] = [];
  const rooms = {
    enterRoom: jest.fn(),
    leaveRoom: jest.fn(),
    postToRoom: (_room: string, _topic: string, payload: unknown) => {
      const { command, value } = payload as CarPaintMessage;
      posts.push(`${command} ${value}`);
    },
  };
  const hook = renderHook(
    (stickers: CarStickerResponse[]) => {
      const form = useForm({ defaultValues: carPaintDefaultValues });
      return { form, page: useCarPaintPage(form, stickers) };
    },
    {
      initialProps: ['a', 'b'].map(sticker),
      wrapper: ({ children }: PropsWithChildren) => (
        <WebSocketsContext value={rooms}>{children}</WebSocketsContext>
      ),
    },
  );
  return { ...hook, posts, rooms };
}

test('sends the earlier choices once when the page is ready, and nothing after unmount', async () => {
  const { result, posts, rooms, unmount } = setUp();
  await act(async () => result.current.page.chooseColor('#000000'));
  sendWebReady();
  sendWebReady();
  unmount();
  result.current.page.toggleDarkMode();

  // The first colour comes from `chooseColor`, before the page is ready. The first `web-ready`
  // then sends the colour again with the preset sticker a. The second signal and the toggle after
  // unmounting add nothing.
  expect(posts).toEqual(['color #000000', 'color #000000', 'paint page-a']);
  expect(rooms.leaveRoom.mock.calls).toEqual([[`car-paint-${result.current.page.sessionId}`]]);
  expect(socket.listeners('car-paint')).toEqual([]);
});

test.each([
  ['keeps the chosen sticker if it is still in the list', 'b', ['c', 'b'], 'b', []],
  ['replaces the chosen sticker if it is missing', 'b', ['c', 'a'], 'c', ['paint page-c']],
  ['selects nothing if the user has removed the sticker', null, ['c', 'a'], undefined, []],
])('after a new list: %s', async (_name, chosen, list, expected, expectedPosts) => {
  const { result, rerender, posts } = setUp();
  sendWebReady();
  await act(async () => result.current.page.chooseSticker(chosen ? sticker(chosen) : null));
  // Drops the posts caused by the ready signal and the choice, so that only those caused by the
  // new list are compared.
  posts.length = 0;
  await act(async () => rerender(list.map(sticker)));

  expect(result.current.form.getValues('paint')?.id).toBe(expected);
  expect(posts).toEqual(expectedPosts);
});
