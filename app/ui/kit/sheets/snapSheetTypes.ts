import type { ReactNode, Ref } from 'react';

/** A height in points, or a percentage of the available height. */
export type SnapPoint = number | `${number}%`;

export interface SnapSheetHandle {
  /** Moves to the lowest snap point. */
  collapse(): void;
  /** Moves to the highest snap point. */
  expand(): void;
  snapToIndex(index: number): void;
  /** Hides the sheet; any other method shows it again. */
  close(): void;
}

export interface SnapSheetProps {
  ref?: Ref<SnapSheetHandle>;
  /** In ascending order; each height includes the handle. If empty, the sheet is hidden. */
  snapPoints: readonly SnapPoint[];
  /** The initial snap point; -1 is closed. */
  index?: number;
  hasHandle?: boolean;
  /** A drag below the lowest snap point closes the sheet. */
  isClosable?: boolean;
  /** Called when the sheet has stopped at another snap point; -1 is closed. */
  onChange?: (index: number) => void;
  testID?: string;
  children?: ReactNode;
}
