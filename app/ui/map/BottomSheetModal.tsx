import {
  createContext,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';

import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { SnapSheet } from '@/ui/kit/sheets/SnapSheet';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';

import { BOTTOM_SHEET_HANDLE_HEIGHT } from './mapConstants';

export interface BottomSheetModalHandle {
  present(): void;
  /** `dismiss` and `close` do nothing while the sheet is closed. */
  dismiss(): void;
  close(): void;
}

export interface BottomSheetModalProps {
  ref?: Ref<BottomSheetModalHandle>;
  /** Called after the sheet was closed by a drag or by a method. */
  onDismiss?: () => void;
  testID?: string;
  children?: ReactNode;
}

const ModalContext = createContext<Pick<BottomSheetModalHandle, 'dismiss'>>({ dismiss: () => {} });

/** For components inside a `BottomSheetModal`. */
export const useBottomSheetModal = () => useContext(ModalContext);

/** A sheet over a map, as high as its content. It belongs to its screen and is unmounted with it. */
export function BottomSheetModal({ ref, onDismiss, testID, children }: BottomSheetModalProps) {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const sheet = useRef<SnapSheetHandle>(null);
  const [isPresented, setIsPresented] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);

  const stage = useRef<'closed' | 'opening' | 'open'>('closed');
  const reportDismissal = useRef(onDismiss);
  useEffect(() => {
    reportDismissal.current = onDismiss;
  });

  const remove = useCallback(() => {
    stage.current = 'closed';
    setIsPresented(false);
    setContentHeight(0);
    reportDismissal.current?.();
  }, []);

  const handle = useMemo<BottomSheetModalHandle>(() => {
    // The sheet does not report a close before its opening animation has ended.
    const close = () => (stage.current === 'opening' ? remove() : sheet.current?.close());
    const present = () => {
      if (stage.current === 'closed') stage.current = 'opening';
      setIsPresented(true);
      sheet.current?.expand();
    };
    return { present, close, dismiss: close };
  }, [remove]);
  useImperativeHandle(ref, () => handle, [handle]);

  const handleChange = (index: number) => {
    if (stage.current === 'closed') return;
    if (index >= 0) stage.current = 'open';
    else remove();
  };

  if (!isPresented) return null;
  return (
    <SnapSheet
      ref={sheet}
      isClosable
      snapPoints={contentHeight > 0 ? [contentHeight + BOTTOM_SHEET_HANDLE_HEIGHT] : []}
      testID={testID}
      onChange={handleChange}
    >
      <View
        style={paddingBottomHorizontal}
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setContentHeight(layout.height)}
      >
        <ModalContext value={handle}>{children}</ModalContext>
      </View>
    </SnapSheet>
  );
}
