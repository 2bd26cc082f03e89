/*
 * Frames a plan editor: a top bar with the title, a scrolling area for the fields given as
 * children, and a save button. The button is placed after the scroll view, not in it, so it
 * doesn't scroll away with the fields. No state is kept here: the caller does the saving in
 * `onSubmit` and reports its progress through `isSending`.
 */
import type { PropsWithChildren, Ref } from 'react';
import type { ScrollView } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { EditorFooter } from '../../lists/EditorFooter';
import { useZeltoTelematicsSharedStyles } from '../../zeltoTelematicsSharedStyles';

type PlanEditorLayoutProps = PropsWithChildren<{
  /** The ref of the scroll view. */
  ref?: Ref<ScrollView>;
  title: string;
  useEffectsTheme?: boolean;
  /**
   * Shows the save button as loading and also disables it, so a second press can't start another
   * save meanwhile.
   */
  isSending: boolean;
  onSubmit: () => void;
}>;

export function PlanEditorLayout({
  ref,
  title,
  useEffectsTheme,
  isSending,
  onSubmit,
  children,
}: PlanEditorLayoutProps) {
  const { common } = useLocale().translations;
  const { contentAboveFooter } = useZeltoTelematicsSharedStyles();
  return (
    <FullScreenBackLayout
      testID="ZELTO_PLAN_EDITOR"
      useEffectsTheme={useEffectsTheme}
      renderTopBar={<HeaderWithBackButton text={title} />}
    >
      <ScrollViewContainer
        ref={ref}
        isModal
        contentContainerStyle={[contentAboveFooter, sharedLayoutStyles.gap16]}
      >
        {children}
      </ScrollViewContainer>
      <EditorFooter text={common.save} isLoading={isSending} disabled={isSending} onPress={onSubmit} />
    </FullScreenBackLayout>
  );
}
