import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';

import { TextWithLink } from './TextWithLink';

type PolicyLineProps = {
  /** Label of the button that accepts the policy. */
  buttonText: string;
};

export function PolicyLine({ buttonText }: PolicyLineProps) {
  const { auth, formatString } = useLocale().translations;
  const { navigate } = useAppNavigation();
  return (
    <TextWithLink
      isCentered
      size={12}
      text={formatString(auth.policy.text, buttonText).trimEnd()}
      link={auth.policy.button}
      onPress={() => navigate('Privacy')}
    />
  );
}
