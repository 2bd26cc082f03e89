import {
  type ActionSheetOptions,
  type ActionSheetProviderRef,
  ActionSheetProvider as LibraryProvider,
} from '@expo/react-native-action-sheet';
import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { withOverlay } from '@/platform/overlayRegistry';

import { ActionSheetContext } from './useActionSheet';

interface SheetRequest {
  options: ActionSheetOptions;
  answer: (index?: number) => void;
}

/**
 * Renders the action sheets above its children. The library cannot close a sheet from code, so its component is
 * beside the children and is unmounted for that. It is only loaded with the first sheet.
 */
export function ActionSheetProvider({ children }: PropsWithChildren) {
  const [request, setRequest] = useState<SheetRequest>();

  const choose = useCallback(
    (options: ActionSheetOptions) =>
      withOverlay<number | undefined>(undefined, (answer) => {
        setRequest({ options, answer });
        return () => setRequest(undefined);
      }),
    [],
  );

  return (
    <ActionSheetContext value={choose}>
      {children}
      {request && <Sheet {...request} />}
    </ActionSheetContext>
  );
}

function Sheet({ options, answer }: SheetRequest) {
  const library = useRef<ActionSheetProviderRef>(null);
  useEffect(() => {
    library.current?.showActionSheetWithOptions({ ...options, useModal: true }, answer);
  }, [options, answer]);

  return (
    <View style={styles.aside}>
      <LibraryProvider ref={library} useCustomActionSheet useNativeDriver={Platform.OS !== 'web'}>
        <></>
      </LibraryProvider>
    </View>
  );
}

const styles = StyleSheet.create({ aside: { position: 'absolute' } });
