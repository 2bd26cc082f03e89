import { useRef } from 'react';

import type { ActionModalOptions, ActionModalResult } from './actionModalTypes';

type Report = ActionModalOptions['onResolve'];

/**
 * Reports once for each request how its dialog was closed. The result belongs to the request that was being closed,
 * even if the next one uses the dialog before the closing animation has ended.
 */
export function useCloseReport(report: Report) {
  const closing = useRef<{ report: Report; result: ActionModalResult; isReported?: boolean }>(undefined);

  const begin = (result: ActionModalResult) => {
    if (!closing.current || closing.current.report !== report) closing.current = { report, result };
    return closing.current;
  };

  return {
    /** The dialog starts to close with this result. */
    begin,
    /** The dialog was hidden, by itself or by its owner. */
    beginUnlessBegun: () => closing.current ?? begin({ ok: false }),
    /** Reports now: the given result, or the one with which the dialog started to close. */
    end: (result?: ActionModalResult) => {
      const ending = result ? begin(result) : (closing.current ?? begin({ ok: false }));
      if (ending.isReported) return;
      ending.isReported = true;
      ending.report?.(result ?? ending.result);
    },
    /** The dialog is shown again. */
    reset: () => {
      closing.current = undefined;
    },
  };
}
