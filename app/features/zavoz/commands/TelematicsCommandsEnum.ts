/** The values are the mobile codes that a unit takes. */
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

  // The app sends none of these, but meets them in the history.
  ConfigurationSet = 'CONFIGURATION_SET',
  Adj = 'ADJ',
  Authorization = 'AUTHORIZATION',
  HandsFree = 'HANDS_FREE',
  LabelPower = 'LABEL_POWER',
  RemStartTime = 'REM_START_TIME',
  Valet = 'VALET',
  RemStartConditionSet = 'REM_START_CONDITION_SET',
}
