import { type PropsWithChildren, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * Scrolls only when its content is too long for the sheet, so that otherwise a drag moves the sheet.
 * The sheet itself rides on the keyboard, hence nothing here makes room for it.
 */
export function SheetScrollView({ children }: PropsWithChildren) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  return (
    <ScrollView
      bounces={false}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={contentHeight > Math.ceil(height)}
      style={styles.fitting}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, newHeight) => setContentHeight(newHeight)}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fitting: { flexGrow: 0, flexShrink: 1 } });
