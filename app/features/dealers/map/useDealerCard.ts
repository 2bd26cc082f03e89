import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';
import type { BottomSheetModalHandle } from '@/ui/map/BottomSheetModal';

/** Presses that follow one another this fast count as the first. */
const PRESS_PAUSE = 500;
/** The marker stays a pin while the list comes back. */
const FORGET_DELAY = 250;

/** The chosen dealer, whose card takes the place of the list. */
export function useDealerCard() {
  const listSheet = useRef<SnapSheetHandle>(null);
  const cardSheet = useRef<BottomSheetModalHandle>(null);
  const [chosen, setChosen] = useState<ExternalDealerResponse>();

  const forgetSoon = useDebouncedCallback(() => setChosen(undefined), FORGET_DELAY);
  const takeFirst = useDebouncedCallback(setChosen, PRESS_PAUSE, { leading: true, trailing: false });

  return {
    listSheet,
    cardSheet,
    chosen,
    choose: (dealer: ExternalDealerResponse) => {
      forgetSoon.cancel();
      takeFirst(dealer);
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
