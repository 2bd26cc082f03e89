/*
 * Translates a profile status that needs explaining into a localized text.
 */
import { CommunityProfileResponseStatusEnum } from '@/api/community/enumerations';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUp } from '@/services/utils/lookUp';

/** Undefined for an active profile. */
export function getStatusText(status?: CommunityProfileResponseStatusEnum): string | undefined {
  const { Await, Banned, PermanentBanned } = CommunityProfileResponseStatusEnum;
  // Read inside the function, so the texts are taken at each call and not once at module load.
  const texts = localizedStrings.community.profile.status;
  return lookUp(
    { [Await]: texts.await, [Banned]: texts.banned, [PermanentBanned]: texts.permanentBanned },
    status,
  );
}
