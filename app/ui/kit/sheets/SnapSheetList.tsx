import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { FlatListProps } from 'react-native';

import { toSafeRows } from '@/ui/kit/lists/safeRows';

/** Set by the sheet. */
type OwnProps = 'decelerationRate' | 'onScroll' | 'scrollEventThrottle';

/**
 * Scrolls while its sheet is fully open. Otherwise, and when dragged down from its top, the drag moves the sheet. In
 * a browser, a drag that has started to scroll the list cannot move the sheet; only the next drag does.
 */
export function SnapSheetList<Item>({ renderItem, ...props }: Omit<FlatListProps<Item>, OwnProps>) {
  return <BottomSheetFlatList {...props} renderItem={renderItem && toSafeRows(renderItem)} />;
}
