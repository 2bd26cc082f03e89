import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { PressableRun } from '@/ui/text/PressableRun';

import { CheckboxWithLabel, type CheckboxWithLabelProps } from './CheckboxWithLabel';

/** The consent of a form to the processing of personal data, with a link to the policy. */
export function AgreeWithTermsCheckbox(props: Omit<CheckboxWithLabelProps, 'text' | 'textComponent'>) {
  const { about } = useLocale().translations;
  const navigation = useAppNavigation();
  return (
    <CheckboxWithLabel
      {...props}
      textComponent={
        <Typography style={[sharedLayoutStyles.flex, sharedLayoutStyles.ml12]}>
          {about.agreeText}
          <PressableRun onPress={() => navigation.navigate('Privacy')}>{about.agreeLink}</PressableRun>
        </Typography>
      }
    />
  );
}
