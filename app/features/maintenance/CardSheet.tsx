import type { PropsWithChildren } from 'react';

import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

type CardSheetProps = PropsWithChildren<{ title: string; testID: string }>;

/** A modal screen with cards on a grey background. */
export function CardSheet({ title, testID, children }: CardSheetProps) {
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { secondary200BG } = useThemedStyles();
  return (
    <FullScreenBackLayout
      useScrollView
      useEffectsTheme={false}
      overScrollMode="never"
      testID={testID}
      renderTopBar={<ModalTopBar title={title} />}
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, secondary200BG, sharedLayoutStyles.gap16]}
    >
      {children}
    </FullScreenBackLayout>
  );
}
