import { VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';

const { Bound, RemoteAuthorization } = VehicleBodyAuthorizeTypeEnum;

/** Whether the user may control the car, as its owner or through shared access. */
export const getIsCarActivated = (authorizeType?: number | null): boolean =>
  authorizeType === Bound || authorizeType === RemoteAuthorization;
