/*
 * True for two of the roles; a missing or null role gives false.
 */
import { CommunityUserResponseRoleEnum } from '@/api/community/enumerations';

const { OfficialAccount, OfficialDealer } = CommunityUserResponseRoleEnum;

export const getIsCommunityOfficialAccount = (role?: CommunityUserResponseRoleEnum | null): boolean =>
  role === OfficialAccount || role === OfficialDealer;
