import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { FlatListProps } from 'react-native';

import { toSafeRows } from '@/ui/kit/lists/safeRows';

/** The sheet needs these for itself. */
type OwnProps = 'decelerationRate' | 'onScroll' | 'scrollEventThrottle';

/**
 * Scrolls while its sheet is at the top; else, and from its own top downwards, a drag moves the sheet. In a browser
 * a finger that has begun to scroll the list stays with it, and only the next drag moves the sheet.
 */
export function SnapSheetList<Item>({ renderItem, ...props }: Omit<FlatListProps<Item>, OwnProps>) {
  return <BottomSheetFlatList {...props} renderItem={renderItem && toSafeRows(renderItem)} />;
}
