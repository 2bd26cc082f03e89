import type { AuthorityListDtoStateEnum, ListRemoteItemsBodyChooseTypeEnum } from './enumerations';

export interface ZeltoShareableFeature {
  id: number;
  name: string;
  chooseType: ListRemoteItemsBodyChooseTypeEnum;
}

export interface AuthorityListDto {
  /** Id of a remote function. */
  id: number;
  state: AuthorityListDtoStateEnum;
}

export interface ZeltoSharedAccess {
  id: string | number;
  phone: string;
  /** Times are milliseconds since 1970. */
  startTime: number;
  endTime: number;
  authorityList?: (AuthorityListDto & { name: string })[] | null;
}

export interface UpdatePermissionsDto {
  id: ZeltoSharedAccess['id'];
  /** Contains all functions that can be shared. */
  authorityList: AuthorityListDto[];
  startTime: number;
  endTime: number;
}

export interface AddVehicleUserDto extends Omit<UpdatePermissionsDto, 'id'> {
  phone: string;
  /** The id of the invited user in the identity service. */
  userId: string;
  /** The owner's access code. */
  password: string;
  vin: string;
}
