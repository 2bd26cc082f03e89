import type { AuthorityListDtoStateEnum, ListRemoteItemsBodyChooseTypeEnum } from './enumerations';

/** A remote function of the car that can be shared. */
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

/** An access to the car that another user has. */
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
  /** One entry for every function that can be shared. */
  authorityList: AuthorityListDto[];
  startTime: number;
  endTime: number;
}

export interface AddVehicleUserDto extends Omit<UpdatePermissionsDto, 'id'> {
  phone: string;
  /** The identity service's id of the user with that phone. */
  userId: string;
  /** The owner's access code. */
  password: string;
  vin: string;
}
