import type { ReactNode, Ref } from 'react';

/** A height in points, or a share of the room that the sheet has. */
export type SnapPoint = number | `${number}%`;

export interface SnapSheetHandle {
  /** To the lowest snap point. */
  collapse(): void;
  /** To the highest snap point. */
  expand(): void;
  snapToIndex(index: number): void;
  /** Out of sight; any other operation brings the sheet back. */
  close(): void;
}

export interface SnapSheetProps {
  ref?: Ref<SnapSheetHandle>;
  /** From the lowest to the highest, each with the handle. Without any the sheet is out of sight. */
  snapPoints: readonly SnapPoint[];
  /** The snap point at which it starts; -1 is closed. */
  index?: number;
  hasHandle?: boolean;
  /** A drag below the lowest snap point closes it. */
  isClosable?: boolean;
  /** It has come to rest at another snap point; -1 is closed. */
  onChange?: (index: number) => void;
  testID?: string;
  children?: ReactNode;
}
