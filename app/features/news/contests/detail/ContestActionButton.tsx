import type { ContestResponse } from '@/api/users/contestRecords';
import { openLink, toPhoneLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getContestAction } from './contestState';

/** Opens the application form, or lets a winner call the organiser. Otherwise disabled, with the reason as text. */
export function ContestActionButton({ contest }: { contest: ContestResponse }) {
  const { carConcierge, common, contests } = useLocale().translations;
  const { SecondaryText } = useThemedStyles();
  const navigation = useAppNavigation();
  const { id, contactPhone } = contest;
  const action = getContestAction(contest, useAuth().userData?.sub, new Date());

  const call = () =>
    openLink(toPhoneLink(contactPhone ?? '')).catch((cause) =>
      aLogger.error(new Error('Error on trying call', { cause })),
    );

  if (action === 'call')
    return <ButtonWithText text={carConcierge.call} disabled={!contactPhone} onPress={() => void call()} />;
  if (action === 'book') {
    return (
      <ButtonWithText text={common.book} onPress={() => navigation.navigate('ContestRegistration', { id })} />
    );
  }
  // The default text colour of disabled buttons is hard to read, but this text is important.
  return <ButtonWithText text={contests[action]} textStyle={SecondaryText} disabled />;
}
