import { UserCertificatesApi } from '@/api/users/UserCertificatesApi';

import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../handler';

function findOwnCertificates({ world, requireUser }: RestCall) {
  const { id } = requireUser();
  return world.certificates.filter(({ userId }) => userId === id).map(({ userId: _, ...rest }) => rest);
}

export const handlers = handlersFor(UserCertificatesApi, {
  userCertificateControllerFind: (call) => findOrRefuse(findOwnCertificates(call), call.params.id),
  userCertificateControllerFindMany: (call) => paginate(findOwnCertificates(call), call.query),
});
