import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';

import type { BottomSheetModalHandle } from './BottomSheetModal';

/** Presses that follow one another this fast count as the first. */
const PRESS_PAUSE = 500;
/** The marker stays a pin while the list comes back. */
const FORGET_DELAY = 250;

/** What has been chosen on a map, whose card takes the place of the list. */
export function useMapCard<Item>() {
  const listSheet = useRef<SnapSheetHandle>(null);
  const cardSheet = useRef<BottomSheetModalHandle>(null);
  const [chosen, setChosen] = useState<Item>();

  const forgetSoon = useDebouncedCallback(() => setChosen(undefined), FORGET_DELAY);
  const takeFirst = useDebouncedCallback(setChosen, PRESS_PAUSE, { leading: true, trailing: false });

  return {
    listSheet,
    cardSheet,
    chosen,
    choose: (item: Item) => {
      forgetSoon.cancel();
      takeFirst(item);
      Keyboard.dismiss();
      listSheet.current?.close();
      cardSheet.current?.present();
    },
    close: () => cardSheet.current?.close(),
    handleClosed: () => {
      takeFirst.cancel();
      listSheet.current?.collapse();
      forgetSoon();
    },
  };
}
