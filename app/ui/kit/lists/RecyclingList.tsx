import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type Ref, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { PausedWhileHidden } from './PausedWhileHidden';
import { toSafeRows } from './safeRows';

/**
 * A browser reports a row's size a moment late, also when the list has become shorter meanwhile, and the
 * library throws over a row that it no longer knows. So a report goes to what the row is now, or nowhere.
 */
function Row({ onLayout, index: _, ...viewProps }: ComponentProps<typeof View> & { index: number }) {
  const report = useRef(onLayout);
  useLayoutEffect(() => {
    report.current = onLayout;
    return () => {
      report.current = undefined;
    };
  });
  return <View {...viewProps} onLayout={(event) => report.current?.(event)} />;
}

/** A long list that reuses its rows, and keeps its place under another screen. */
export function RecyclingList<Item>({
  renderItem,
  ...props
}: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  return (
    <PausedWhileHidden>
      <FlashList
        keyboardShouldPersistTaps="handled"
        CellRendererComponent={Row}
        {...props}
        renderItem={renderItem && toSafeRows(renderItem)}
      />
    </PausedWhileHidden>
  );
}
