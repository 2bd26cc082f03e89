/*
 * Shows the intro to the app survey; its button replaces this screen with AppSurvey, so going back
 * does not return to the intro, and the focus check ignores taps once the screen has lost focus.
 */
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { AppSurveyPicture } from '@/ui/media/artwork/AppSurveyPicture';

import { SurveyIntro } from '../surveys/SurveyIntro';

export function AppSurveyOnboarding() {
  const { title, text, button } = useLocale().translations.appSurvey.onboarding;
  const navigation = useAppNavigation();

  return (
    <SurveyIntro
      title={title}
      text={text}
      image={<AppSurveyPicture />}
      buttonText={button}
      onStart={() => navigation.isFocused() && navigation.replace('AppSurvey')}
    />
  );
}
