/*
 * Gathers the API classes of the users service into one array, so that code which needs them all
 * can go through the list instead of naming each.
 */
import { AppealsApi } from './AppealsApi';
import { ContestsApi } from './ContestsApi';
import { ExternalCarsApi } from './ExternalCarsApi';
import { ExternalDealersApi } from './ExternalDealersApi';
import { InviteLinksApi } from './InviteLinksApi';
import { PersonalDataPolicyApi } from './PersonalDataPolicyApi';
import { ProfileApi } from './ProfileApi';
import { UserBulkFormsApi } from './UserBulkFormsApi';
import { UserCarsApi } from './UserCarsApi';
import { UserCertificatesApi } from './UserCertificatesApi';
import { UserDocumentsApi } from './UserDocumentsApi';
import { UserJobsApi } from './UserJobsApi';
import { UserPrivilegesApi } from './UserPrivilegesApi';
import { WebApi } from './WebApi';

/**
 * Holds the classes themselves, not instances. The type checker does not notice a class left out,
 * so a new API class has to be added here by hand.
 */
export const usersApis = [
  AppealsApi,
  ContestsApi,
  ExternalCarsApi,
  ExternalDealersApi,
  InviteLinksApi,
  PersonalDataPolicyApi,
  ProfileApi,
  UserBulkFormsApi,
  UserCarsApi,
  UserCertificatesApi,
  UserDocumentsApi,
  UserJobsApi,
  UserPrivilegesApi,
  WebApi,
];
