import { useRef } from 'react';

import type { ActionModalOptions, ActionModalResult } from './actionModalTypes';

type Report = ActionModalOptions['onResolve'];

/**
 * Tells each request of a dialog once how it ended. The end belongs to the request that was being closed,
 * although the next one may have taken the dialog over while it slid out.
 */
export function useCloseReport(report: Report) {
  const closing = useRef<{ report: Report; result: ActionModalResult; isReported?: boolean }>(undefined);

  const begin = (result: ActionModalResult) => {
    if (!closing.current || closing.current.report !== report) closing.current = { report, result };
    return closing.current;
  };

  return {
    /** The dialog starts to close, with this result. */
    begin,
    /** The dialog has turned invisible, by its own doing or by its owner's. */
    beginUnlessBegun: () => closing.current ?? begin({ ok: false }),
    /** Reports now: the given result, or that with which the closing began. */
    end: (result?: ActionModalResult) => {
      const ending = result ? begin(result) : (closing.current ?? begin({ ok: false }));
      if (ending.isReported) return;
      ending.isReported = true;
      ending.report?.(result ?? ending.result);
    },
    /** The dialog is shown anew. */
    reset: () => {
      closing.current = undefined;
    },
  };
}
