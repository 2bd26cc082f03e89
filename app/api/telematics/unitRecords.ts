export interface TelematicsProfile {
  /** Other operations call it `id` or `unitId`. */
  id: string;
  /** Part of the name of the unit's realtime event. */
  zavozUnitId: string;
  vin?: string | null;
}

/** One value of a unit's state. The realtime event "status" contains the same list. */
export interface TelematicsStatus {
  code: string;
  value?: string | number | null;
}

export interface TelematicsLocation {
  latitude: number;
  longitude: number;
  /** Direction in degrees. */
  course?: number | null;
  /** Kilometres per hour. */
  speedKm?: number | null;
  /** Time of the GPS position. */
  date?: string | null;
}

export interface SendCommandDto {
  mobileCode: string;
}

/** A sent command. The realtime event with the name of its id contains the same record. */
export interface TelematicsCommandState {
  id: string;
  command: string;
  /** "SENT" means that it is still running. */
  result: 'SENT' | 'SUCCESS' | 'FAILED' | 'TIMEOUT';
  /** Message code of the error. */
  status?: string | null;
}

export interface SentCommand extends Pick<TelematicsCommandState, 'id' | 'command'> {
  /** "SERVICE_DISABLED": the unit's service is switched off, and nothing was sent. */
  result: TelematicsCommandState['result'] | 'SERVICE_DISABLED';
}

export interface SecurityObjectSupportFormDto {
  subject: string;
  body: string;
  email: string;
  firstName: string;
  lastName: string;
  middleName: string;
  appVersion: string;
  deviceOS: string;
  deviceModel: string;
}
