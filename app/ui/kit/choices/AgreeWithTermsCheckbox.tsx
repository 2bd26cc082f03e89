import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';

import { CheckboxWithLink, type CheckboxWithLinkProps } from './CheckboxWithLink';

/** The consent to the processing of personal data, with a link to the policy. */
export function AgreeWithTermsCheckbox(
  props: Pick<CheckboxWithLinkProps, 'isChecked' | 'onPress' | 'testID'>,
) {
  const { about } = useLocale().translations;
  const navigation = useAppNavigation();
  return (
    <CheckboxWithLink
      {...props}
      text={about.agreeText}
      link={about.agreeLink}
      onLinkPress={() => navigation.navigate('Privacy')}
    />
  );
}
