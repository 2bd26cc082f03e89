import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type Ref, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { PausedWhileHidden } from './PausedWhileHidden';
import { toSafeRows } from './safeRows';

/**
 * In a browser, FlashList throws when the list has become shorter: the size of a removed row is reported late. So a
 * report goes to the row's latest handler, or is dropped after its removal.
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

/** A long list that recycles its rows and keeps its scroll position below another screen. */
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
