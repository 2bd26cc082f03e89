/** A Zavoz unit of the user. */
export interface TelematicsProfile {
  /** The `id` or `unitId` of every other operation. */
  id: string;
  /** Names the unit's realtime event. */
  zavozUnitId: string;
  vin?: string | null;
}

/** One figure of a unit's state. The realtime event "status" carries the same list. */
export interface TelematicsStatus {
  code: string;
  value?: string | number | null;
}

export interface TelematicsLocation {
  latitude: number;
  longitude: number;
  /** Heading in degrees. */
  course?: number | null;
  /** In km/h. */
  speedKm?: number | null;
  /** Time of the fix. */
  date?: string | null;
}

export interface SendCommandDto {
  /** Code of a command that the unit accepts. */
  mobileCode: string;
}

/** A sent command; the realtime event named after its id carries the same record. */
export interface TelematicsCommandState {
  id: string;
  command: string;
  /** "SENT" while it runs. */
  result: 'SENT' | 'SUCCESS' | 'FAILED' | 'TIMEOUT';
  /** Message code that tells why it failed. */
  status?: string | null;
}

export interface SentCommand extends Pick<TelematicsCommandState, 'id' | 'command'> {
  /** With "SERVICE_DISABLED" nothing was sent: the unit's service is switched off. */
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
