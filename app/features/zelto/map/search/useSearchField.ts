import { useEffect, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { useZeltoTelematicsInfo } from '../../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../../reporting/ZeltoCommandCodeEnum';

const TYPING_PAUSE = 300;

/** The text of the search field, which the categories and the cross write too. Only what is typed is reported. */
export function useSearchField(search: (text: string) => void) {
  const { activeVIN } = useZeltoTelematicsInfo();
  const [text, setText] = useState('');
  const searchSoon = useDebouncedCallback((typed: string, vin: string | null) => {
    search(typed);
    void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.SearchPoints, typed);
  }, TYPING_PAUSE);
  useEffect(() => () => searchSoon.cancel(), [searchSoon]);

  return {
    text,
    type: (typed: string) => {
      setText(typed);
      searchSoon(typed, activeVIN);
    },
    searchAtOnce: (wanted: string) => {
      searchSoon.cancel();
      setText(wanted);
      search(wanted);
    },
  };
}
