import type { PropsWithChildren } from 'react';

import { ButtonWithText, type ButtonWithTextProps } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

type SettingSheetProps = PropsWithChildren<{ title: string; testID: string; button?: ButtonWithTextProps }>;

/** A modal form. Closing it without its button discards the changes. */
export function SettingSheet({ title, testID, button, children }: SettingSheetProps) {
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID={testID}
      renderTopBar={<ModalTopBar title={title} />}
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      {children}
      {button && (
        <>
          <Spacer />
          <ButtonWithText {...button} style={sharedLayoutStyles.mt24} />
        </>
      )}
    </FullScreenBackLayout>
  );
}
