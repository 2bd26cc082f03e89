/*
 * Introduces the survey about a service visit and, on start, replaces itself with CSISurvey. It
 * hands its own route parameters on unchanged, so whoever opens this screen must supply what the
 * survey needs, such as the work order id.
 */
import { StyleSheet } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ServiceSurveyPicture } from '@/ui/media/artwork/ServiceSurveyPicture';

import { SurveyIntro } from '../surveys/SurveyIntro';

export function CSIFeedbackOnboarding() {
  const { title, description, buttonText } = useLocale().translations.csiOnboaring;
  const navigation = useAppNavigation();
  const params = useRouteParams('CSIFeedbackOnboarding');

  return (
    <SurveyIntro
      title={title}
      text={description}
      image={<ServiceSurveyPicture />}
      imageStyle={styles.image}
      buttonText={buttonText}
      onStart={() => navigation.isFocused() && navigation.replace('CSISurvey', params)}
    />
  );
}

/**
 * The picture takes 80% of the layout width: a width of 400 gives 320.
 */
const styles = StyleSheet.create({ image: { alignSelf: 'center', width: layoutWidth * 0.8 } });
