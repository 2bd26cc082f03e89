import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';

import type { BottomSheetModalHandle } from './BottomSheetModal';

/** A second tap within this time is ignored. */
const DOUBLE_TAP_MS = 500;
/** Keeps the marker selected until the list is visible again. */
const DESELECT_DELAY_MS = 250;

/** The selected item of a map. Its card replaces the list. */
export function useMapCard<Item>() {
  const listSheet = useRef<SnapSheetHandle>(null);
  const cardSheet = useRef<BottomSheetModalHandle>(null);
  const [chosen, setChosen] = useState<Item>();

  const deselectLater = useDebouncedCallback(() => setChosen(undefined), DESELECT_DELAY_MS);
  const chooseOnce = useDebouncedCallback(setChosen, DOUBLE_TAP_MS, { leading: true, trailing: false });

  return {
    listSheet,
    cardSheet,
    chosen,
    choose: (item: Item) => {
      deselectLater.cancel();
      chooseOnce(item);
      Keyboard.dismiss();
      listSheet.current?.close();
      cardSheet.current?.present();
    },
    close: () => cardSheet.current?.close(),
    handleClosed: () => {
      chooseOnce.cancel();
      listSheet.current?.collapse();
      deselectLater();
    },
  };
}
