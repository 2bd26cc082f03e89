import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { restartApp } from '@/platform/restart';
import { layoutPadding, layoutWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';

import { ErrorBoundaryForm } from './ErrorBoundaryForm';
import { useIsLocked } from './useIsLocked';

interface ErrorScreenProps {
  message?: string;
  getEventId: () => string | undefined;
}

type Feedback = 'offered' | 'open' | 'sent';

export function ErrorScreen({ message, getEventId }: ErrorScreenProps) {
  const [feedback, setFeedback] = useState<Feedback>('offered');
  const { errorBoundary } = localizedStrings;
  const isLocked = useIsLocked();
  // Hidden while locked: an error message may contain personal data.
  const title = (!isLocked && message) || errorBoundary.title;

  return (
    <FullScreenBackLayout
      // An empty top bar, as there is no screen to go back to.
      renderTopBar={<></>}
      useKeyboardAwareScrollView
      testID="ERROR_SCREEN"
    >
      <View style={styles.content}>
        <View style={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.center, sharedLayoutStyles.gap8]}>
          <Typography icon={IconEnum.Sadface} size={120} colorVariant={TextColorEnum.Secondary} />
          <Typography
            size={20}
            accessibilityRole="header"
            colorVariant={TextColorEnum.Secondary}
            style={styles.title}
          >
            {title}
          </Typography>
          <Typography size={14} colorVariant={TextColorEnum.Secondary}>
            {errorBoundary.text}
          </Typography>
        </View>
        {feedback === 'open' && (
          <ErrorBoundaryForm eventId={getEventId()} markSent={() => setFeedback('sent')} />
        )}
        {feedback === 'offered' && (
          <TypographicButton style={styles.button} onClick={() => setFeedback('open')}>
            {errorBoundary.feedbackButton}
          </TypographicButton>
        )}
        <ButtonWithSafeArea color="black" style={styles.button} onClick={restartApp}>
          {errorBoundary.reloadButton}
        </ButtonWithSafeArea>
      </View>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 10, padding: layoutPadding, paddingBottom: 0 },
  // A fixed width, because messages contain long words, such as URLs.
  title: { maxWidth: layoutWidth },
  button: { width: layoutWidth },
});
