/*
 * Keeps the text of the field and decides when it becomes a search. Typing updates the field at
 * once but searches and logs only after a pause, whereas `searchNow` searches immediately and logs
 * nothing.
 */
import { useEffect, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { useZeltoTelematicsInfo } from '../../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../../reporting/ZeltoCommandCodeEnum';

const TYPING_DEBOUNCE_MS = 300;

/** The text of the search field. Only typed text is reported to analytics, not selected categories. */
export function useSearchField(search: (text: string) => void) {
  const { activeVIN } = useZeltoTelematicsInfo();
  const [text, setText] = useState('');
  const searchDebounced = useDebouncedCallback((typed: string, vin: string | null) => {
    search(typed);
    void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.SearchPoints, typed);
  }, TYPING_DEBOUNCE_MS);
  // Without this, a search still waiting when the screen closes would run and be logged
  // afterwards.
  useEffect(() => () => searchDebounced.cancel(), [searchDebounced]);

  return {
    text,
    type: (typed: string) => {
      setText(typed);
      // The VIN is passed along now, so the log names the car that was active while typing.
      searchDebounced(typed, activeVIN);
    },
    searchNow: (newText: string) => {
      // Must come first: otherwise text typed less than 300 ms earlier would still be searched and
      // replace the chosen query.
      searchDebounced.cancel();
      setText(newText);
      search(newText);
    },
  };
}
