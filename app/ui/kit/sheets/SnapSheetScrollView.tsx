import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ScrollViewProps } from 'react-native';

type SnapSheetScrollViewProps = Pick<ScrollViewProps, 'children' | 'contentContainerStyle' | 'testID'>;

/** Handles drags like `SnapSheetList`. */
export function SnapSheetScrollView({ children, ...props }: SnapSheetScrollViewProps) {
  return (
    <BottomSheetScrollView keyboardShouldPersistTaps="handled" {...props}>
      {children}
    </BottomSheetScrollView>
  );
}
