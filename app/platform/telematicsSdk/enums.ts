// Values of the manufacturer's telematics SDK. They must not change, and gaps in the numbers are intended.

export enum ReturnCodeEnum {
  Fail = 'CV00',
  Success = 'CV01',
  NetFail = 'CV10',
  ParamFail = 'CV20',
  LogicFail = 'CV21',
}

export enum EventTypeEnum {
  StateUpdate = 'STATE_UPDATE',
}

export enum CommandStageEnum {
  CheckSuccess = 1,
  CheckFail = 2,
  LocalFirstAsyncTimeout = 3,
  LocalSecondAsyncTimeout = 4,
  SyncSuccess = 11,
  SyncFail = 12,
  FirstAsyncSuccess = 21,
  FirstAsyncFail = 22,
  FirstAsyncTimeout = 23,
  SecondAsyncSuccess = 31,
  SecondAsyncFail = 32,
  SecondAsyncTimeout = 33,
  Unknown = 255,
}

export enum EnvironmentEnumAndroid {
  ProductEU = 0,
  DevelopEU = 1,
  TestEU = 2,
  UatEU = 3,
  ProductRU = 4,
  DevelopRU = 5,
  TestRU = 6,
  UatRU = 7,
  ProductCASIA = 8,
  DevelopCASIA = 9,
  TestCASIA = 10,
}

export enum EnvironmentEnumIOS {
  Product = 0,
  Develop = 1,
  Test = 2,
  UAT = 3,
}

export enum ClimateLevelEnum {
  Off = 0,
  Low = 1,
  Common = 2,
  High = 3,
}

export enum AirQualityEnum {
  Fresh = 0,
  Level1 = 1,
  Level2 = 2,
  Level3 = 3,
  Level4 = 4,
  Level5 = 5,
}

export enum ChargeStateEnum {
  NotCharging = 0,
  Charging = 1,
  Completed = 2,
}

export enum ScheduledChargeStateEnum {
  NotCharging = 0,
  Heating = 1,
  Charging = 2,
  Failed = 3,
  Completed = 4,
}

export enum PreparationStatusEnum {
  Reserved = 1,
  Started = 2,
  Completed = 3,
  Failed = 4,
}

export enum PreparationCommandTypeEnum {
  Set = 1,
  Delete = 2,
  PrepareImmediately = 3,
  FinishImmediately = 4,
}

export enum PowerTrunkDoorStateEnum {
  Closed = 0,
  Open = 1,
  Stopped = 2,
  Unlocked = 3,
  Locked = 4,
  Manual = 5,
}

export enum WindowStateEnum {
  Closed = 0,
  Ventilation = 1,
  Open = 3,
}

export enum WindowMoveStateEnum {
  Stopped = 0,
  Opening = 1,
  Closing = 2,
  Blocked = 3,
  Reversing = 4,
  ManuallyMoving = 5,
}

export enum SunroofStateEnum {
  Closed = 0,
  Ventilation = 1,
  Tilted = 2,
  Open = 3,
}

export enum SunroofMoveStateEnum {
  Stopped = 0,
  TiltOpening = 1,
  TiltClosing = 2,
  Opening = 3,
  Closing = 4,
  Reversing = 5,
  ManuallyMoving = 6,
}

export enum SunroofTypeEnum {
  Electric = 1,
  Panoramic = 2,
}
