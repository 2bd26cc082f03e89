/** Values are the mobile codes of the telematics service. */
export enum TelematicsCommandsEnum {
  LockOn = 'LOCK_ON',
  LockOff = 'LOCK_OFF',
  FindMeOn = 'FINDME_ON',
  FindMeOff = 'FINDME_OFF',
  RemoteOff = 'REMOTEOFF',
  RemoteOn = 'REMOTEON',
  Position = 'POSITION',
  LightOn = 'LIGHT_ON',
  ValetOn = 'VALETON',
  ValetOff = 'VALETOFF',
  GuardOff = 'GUARD_OFF',
  GuardOn = 'GUARD_ON',
  HornOn = 'HORN_ON',

  // Not sent by the app, but included in the command history.
  ConfigurationSet = 'CONFIGURATION_SET',
  Adj = 'ADJ',
  Authorization = 'AUTHORIZATION',
  HandsFree = 'HANDS_FREE',
  LabelPower = 'LABEL_POWER',
  RemStartTime = 'REM_START_TIME',
  Valet = 'VALET',
  RemStartConditionSet = 'REM_START_CONDITION_SET',
}
