import type { RefreshControlProps } from 'react-native';

/** Given to a scroll view as its `refreshControl`, which hands itself over as the child. */
export type PullToRefreshProps = RefreshControlProps & {
  /** For screen readers in the browser; the phone announces its own control. */
  spinnerLabel?: string;
};
