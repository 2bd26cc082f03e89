/*
 * Keeps a web page in step with the colour, sticker and dark mode of the form, by posting commands
 * to a room. The `stage` ref controls the traffic: it is 'waiting' until the page reports
 * `web-ready`, then 'ready', and 'left' after cleanup. The ready signal sends the current choices
 * from the form, so earlier ones are not lost. A second effect presets a sticker and checks it
 * again whenever the list changes.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { CarStickerResponse } from '@/api/content/carRecords';
import { CAR_NO_PAINT_ID, getCarPaintRoom, WSTopics } from '@/services/constants/protocol';
import { aLogger } from '@/services/logger/aLogger';
import { socket } from '@/services/realtime/socket';
import { useWebSockets } from '@/services/realtime/useWebSockets';

import type { CarPaintFormValues } from './carPaintForm';

export interface CarPaintMessage {
  command: 'paint' | 'color' | 'toggle-dark-mode' | 'web-ready';
  value?: string;
}

export type CarPaintPage = ReturnType<typeof useCarPaintPage>;

const SET_BY_USER = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

/** Synchronizes the web page with the form, through a Socket.IO room that is named after the session. */
export function useCarPaintPage(
  { getValues, setValue }: Pick<UseFormReturn<CarPaintFormValues>, 'getValues' | 'setValue'>,
  stickers: readonly CarStickerResponse[] | undefined,
) {
  const { enterRoom, leaveRoom, postToRoom } = useWebSockets();
  const [sessionId] = useState(() => aLogger.createId());
  const room = getCarPaintRoom(sessionId);
  const stage = useRef<'waiting' | 'ready' | 'left'>('waiting');

  const post = (message: CarPaintMessage) => {
    // After `leaveRoom`, posting would join the room again, and nothing would leave it.
    if (stage.current !== 'left') postToRoom(room, WSTopics.CarPaint, message);
  };
  const postSticker = (sticker: CarStickerResponse | null) =>
    post({ command: 'paint', value: sticker?.internalId ?? CAR_NO_PAINT_ID });

  const sendChoices = useEffectEvent(() => {
    const { color, paint } = getValues();
    post({ command: 'color', value: color });
    if (paint) postSticker(paint);
  });
  useEffect(() => {
    const listen = (message?: CarPaintMessage | null) => {
      // Only the first `web-ready` counts, so a page that repeats it does not get the choices
      // again.
      if (message?.command !== 'web-ready' || stage.current !== 'waiting') return;
      stage.current = 'ready';
      sendChoices();
    };
    // The effect can run again after a cleanup, which has set 'left'. Without this reset, nothing
    // more would be posted.
    stage.current = 'waiting';
    // Listen before entering the room, so that a quick `web-ready` is not missed.
    socket.on(WSTopics.CarPaint, listen);
    enterRoom(room);
    return () => {
      stage.current = 'left';
      socket.off(WSTopics.CarPaint, listen);
      leaveRoom(room);
    };
  }, [enterRoom, leaveRoom, room]);

  const hasPreset = useRef(false);
  const updateSticker = useEffectEvent(() => {
    const chosen = getValues('paint');
    // An empty choice means "not preset yet" at first, but "removed by the user" once a sticker
    // has been preset. A removed sticker must not come back with the next list.
    const isRemovedByUser = hasPreset.current && !chosen;
    const sticker = stickers?.find(({ id }) => id === chosen?.id) ?? stickers?.[0];
    if (isRemovedByUser || !sticker?.id) return;
    hasPreset.current = true;
    // Before the page is ready, nothing is posted here, because `sendChoices` will read the
    // sticker from the form.
    if (stage.current === 'ready' && sticker.internalId !== chosen?.internalId) postSticker(sticker);
    setValue('paint', sticker, SET_BY_USER);
  });
  useEffect(() => updateSticker(), [stickers]);

  return {
    sessionId,
    chooseColor(color: string) {
      setValue('color', color);
      post({ command: 'color', value: color });
    },
    chooseSticker(sticker: CarStickerResponse | null) {
      setValue('paint', sticker, SET_BY_USER);
      postSticker(sticker);
    },
    toggleDarkMode() {
      post({ command: 'toggle-dark-mode' });
      setValue('darkMode', !getValues('darkMode'));
    },
  };
}
