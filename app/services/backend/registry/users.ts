import { AppealsApi as AppealsApiClass } from '@/api/users/AppealsApi';
import { ContestsApi as ContestsApiClass } from '@/api/users/ContestsApi';
import { ExternalCarsApi as ExternalCarsApiClass } from '@/api/users/ExternalCarsApi';
import { ExternalDealersApi as ExternalDealersApiClass } from '@/api/users/ExternalDealersApi';
import { InviteLinksApi } from '@/api/users/InviteLinksApi';
import { PersonalDataPolicyApi as PersonalDataPolicyApiClass } from '@/api/users/PersonalDataPolicyApi';
import { ProfileApi as ProfileApiClass } from '@/api/users/ProfileApi';
import { UserBulkFormsApi as UserBulkFormsApiClass } from '@/api/users/UserBulkFormsApi';
import { UserCarsApi as UserCarsApiClass } from '@/api/users/UserCarsApi';
import { UserCertificatesApi as UserCertificatesApiClass } from '@/api/users/UserCertificatesApi';
import { UserDocumentsApi as UserDocumentsApiClass } from '@/api/users/UserDocumentsApi';
import { UserJobsApi } from '@/api/users/UserJobsApi';
import { UserPrivilegesApi as UserPrivilegesApiClass } from '@/api/users/UserPrivilegesApi';

import { createAuthorisedApi } from '../createApi';

export const InviteApi = createAuthorisedApi(InviteLinksApi);
export const ProfileApi = createAuthorisedApi(ProfileApiClass);
export const AppealsApi = createAuthorisedApi(AppealsApiClass);
export const UserCarsApi = createAuthorisedApi(UserCarsApiClass);
export const UserCertificatesApi = createAuthorisedApi(UserCertificatesApiClass);
export const UserPrivilegesApi = createAuthorisedApi(UserPrivilegesApiClass);
export const ExternalCarsApi = createAuthorisedApi(ExternalCarsApiClass);
export const UserBulkFormsApi = createAuthorisedApi(UserBulkFormsApiClass);
export const PersonalDataPolicyApi = createAuthorisedApi(PersonalDataPolicyApiClass);
export const JobsApi = createAuthorisedApi(UserJobsApi);
export const ContestsApi = createAuthorisedApi(ContestsApiClass);
export const ExternalDealersApi = createAuthorisedApi(ExternalDealersApiClass);
export const UserDocumentsApi = createAuthorisedApi(UserDocumentsApiClass);
