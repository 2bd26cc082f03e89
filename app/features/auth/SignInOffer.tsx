/*
 * Renders a full-screen message with a picture and a button that leads to the phone login. A press
 * first saves the navigation state and then navigates, which is what makes the return possible.
 * The texts come from the onboarding translations and the colour behind the picture from the
 * theme.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CarePicture } from '@/ui/media/artwork/CarePicture';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Shown to guests instead of a screen that needs an account. After the sign-in, the user returns to that screen. */
export function SignInOffer() {
  const { text, submitText } = useLocale().translations.onboarding.modal;
  const { primary400 } = useAppTheme();
  const { saveNavigationState } = useNavigationPersistence();

  const signIn = async () => {
    // Has to finish before the navigation starts; otherwise the saved state could already contain
    // the login screen instead of the one to return to. If saving fails, the next line does not
    // run.
    await saveNavigationState();
    navigateTo('LoginByPhone');
  };

  return (
    <FullScreenBackLayout withSafeAreaBottom testID="SIGN_IN_OFFER">
      <View style={[sharedLayoutStyles.center, styles.message]}>
        <View style={[styles.picture, { backgroundColor: primary400 }]}>
          <CarePicture />
        </View>
        <Typography textAlign="center">{text}</Typography>
      </View>
      <ButtonWithText text={submitText} style={styles.button} onPress={() => void signIn()} />
    </FullScreenBackLayout>
  );
}

/**
 * `flex: 1` gives the message all the height above the button. `flexShrink` lets the picture
 * become lower than 280 on a short screen, which leaves room for the text.
 */
const styles = StyleSheet.create({
  message: { flex: 1, gap: 24, padding: 16 },
  picture: { alignSelf: 'stretch', height: 280, flexShrink: 1, padding: 12, borderRadius: 24 },
  button: { margin: 16 },
});
