import { ActionSheetProvider as LibraryProvider } from '@expo/react-native-action-sheet';
import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';

/** Draws the action sheets over its children. */
export function ActionSheetProvider({ children }: PropsWithChildren) {
  return (
    <LibraryProvider useNativeDriver={Platform.OS !== 'web'}>
      <>{children}</>
    </LibraryProvider>
  );
}
