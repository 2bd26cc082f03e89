import {
  type ActionSheetOptions,
  type ActionSheetProviderRef,
  ActionSheetProvider as LibraryProvider,
} from '@expo/react-native-action-sheet';
import { type PropsWithChildren, useCallback, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { askThroughOverlayDoor } from '@/platform/overlayDoor';

import { ActionSheetContext } from './useActionSheet';

/**
 * Draws the action sheets over its children. The library cannot close a sheet from outside, so it stands
 * beside them, in a window of its own, and is made anew for that.
 */
export function ActionSheetProvider({ children }: PropsWithChildren) {
  const library = useRef<ActionSheetProviderRef>(null);
  const [generation, setGeneration] = useState(0);

  const choose = useCallback(
    (options: ActionSheetOptions) =>
      askThroughOverlayDoor<number | undefined>(undefined, (answer) => {
        library.current?.showActionSheetWithOptions({ ...options, useModal: true }, answer);
        return () => setGeneration((count) => count + 1);
      }),
    [],
  );

  return (
    <ActionSheetContext value={choose}>
      {children}
      <View style={styles.aside}>
        <LibraryProvider
          key={generation}
          ref={library}
          useCustomActionSheet
          useNativeDriver={Platform.OS !== 'web'}
        >
          <></>
        </LibraryProvider>
      </View>
    </ActionSheetContext>
  );
}

const styles = StyleSheet.create({ aside: { position: 'absolute' } });
