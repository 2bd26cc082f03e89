import type { RefreshControlProps } from 'react-native';

/** Use it as `refreshControl` of a scroll view, which passes itself as the child. */
export type PullToRefreshProps = RefreshControlProps & {
  /** For screen readers in the browser. The phone has a label of its own. */
  spinnerLabel?: string;
};
