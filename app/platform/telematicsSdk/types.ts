import type {
  ChargeStateEnum,
  ClimateLevelEnum,
  PowerTrunkDoorStateEnum,
  PreparationCommandTypeEnum,
  PreparationStatusEnum,
  ReturnCodeEnum,
  SunroofStateEnum,
  SunroofTypeEnum,
  WindowStateEnum,
} from './enums';

export interface ZAVSeatLevels {
  driverSeatHeatingLevel?: ClimateLevelEnum;
  passengerSeatHeatingLevel?: ClimateLevelEnum;
  leftSeatHeatingLevel?: ClimateLevelEnum;
  rightSeatHeatingLevel?: ClimateLevelEnum;
  driverVentilationLevel?: ClimateLevelEnum;
  passengerVentilationLevel?: ClimateLevelEnum;
  leftVentilationLevel?: ClimateLevelEnum;
  rightVentilationLevel?: ClimateLevelEnum;
}

type Wheel = 'leftFront' | 'rightFront' | 'leftRear' | 'rightRear';

/** State of one tyre per wheel: pressure, temperature and alarm. */
type ZAVTireState = { [Key in `${Wheel}Tire${'Pressure' | 'Temperature'}`]?: number } & {
  [Key in `${Wheel}TireAlarm`]?: boolean | number;
};

/** The SDK reports switches as true or false and, for some cars, as 1 or 0: test them for truth only. */
type Flag = boolean | number;

export interface ZAVVehicleState extends ZAVSeatLevels, ZAVTireState {
  vin?: string;
  alarm?: Flag;
  isOnline?: Flag;
  engineState?: Flag;
  doorsUnlocked?: Flag;
  frontLeftDoor?: Flag;
  frontRightDoor?: Flag;
  backLeftDoor?: Flag;
  backRightDoor?: Flag;
  hood?: Flag;
  trunkDoor?: Flag;
  powerTrunkDoorState?: PowerTrunkDoorStateEnum;
  driverWindowState?: WindowStateEnum;
  passengerWindowState?: WindowStateEnum;
  leftWindowState?: WindowStateEnum;
  rightWindowState?: WindowStateEnum;
  sunroofState?: SunroofStateEnum;
  /** Climate control runs. */
  frontConditioner?: Flag;
  /** In degrees. */
  driverSetTemperature?: number;
  passengerSetTemperature?: number;
  windshieldHeating?: Flag;
  windshieldAirDefrost?: Flag;
  rearWindowAirDefrost?: Flag;
  steeringWheelHeating?: Flag;
  airPurification?: Flag;
  remainingFuel?: number;
  remainingFuelRange?: number;
  lowFuel?: Flag;
  averageFuelConsumption?: number;
  remainingBattery?: number;
  remainingElectricRange?: number;
  /** Stands in for a missing `remainingElectricRange`. */
  dynamicElectricRange?: number;
  lowBattery?: Flag;
  chargeState?: ChargeStateEnum;
  chargeGun?: Flag;
  mileage?: number;
  isParkingEnabled?: Flag;
  parkingRemainingMinutes?: number;
  /** Only in the answer of `getLocation`; missing or 0 when no position is known. */
  lat?: number;
  lon?: number;
}

/** Use the state only when it carries a `vin`; else read the state anew. */
export interface ZAVCommandResult {
  vehicleState?: ZAVVehicleState;
}

/** What the car's permissions do not allow is left out, not sent as false or Off. */
export interface ZAVClimateParams extends ZAVSeatLevels {
  /** In minutes. */
  duration?: number;
  enable?: boolean;
  /** The car has automatic air conditioning. */
  autoConditioner?: boolean;
  /** In degrees. */
  temperature?: number;
  windshieldHeating?: boolean;
  windshieldAirDefrost?: boolean;
  rearAirDefrost?: boolean;
  airPurification?: boolean;
  enableAirConditioner?: boolean;
  enableSteeringWheelHeating?: boolean;
  enableWindshieldHeating?: boolean;
}

export interface ZAVSchedulePlan {
  /** Minute of the day in UTC, 0 to 1439. */
  startTime: number;
  isEnabled: boolean;
  /** ISO weekdays 1 to 7 in UTC, or the single value 0 for a plan that runs once. */
  weekDays: number[];
  /** In minutes; charging plans only. */
  duration?: number;
  /** Only in plans that were read. */
  createdAt?: number | string;
}

export interface ZAVPreparationPlan extends ZAVSeatLevels {
  id: string;
  name: string;
  /** Minute of the day in UTC, 0 to 1439. */
  startTime: number;
  isEnabled: boolean;
  /** ISO weekdays 1 to 7 in UTC. */
  weekDays: number[];
  temperature: number;
  airConditioner?: boolean;
  autoConditioner?: boolean;
  airPurification?: boolean;
  rearAirDefrost?: boolean;
  sideMirrorHeating?: boolean;
  steeringWheelHeating?: boolean;
  windshieldAirDefrost?: boolean;
  windshieldHeating?: boolean;
  commandType: PreparationCommandTypeEnum;
  /** Both only in plans that were read. */
  status?: PreparationStatusEnum;
  createdAt?: number | string;
}

type Command<Arguments extends unknown[] = []> = (...args: Arguments) => Promise<ZAVCommandResult>;

/** Return at once; fail by throwing a `ZAVError`. */
export interface ZAVSessionOperations {
  /** Only `ReturnCodeEnum.Success` opens the session; call `logout` first. `taskId` is "" when none is known. */
  initialize(
    vin: string,
    token: string,
    accountId: string,
    environment: number,
    channelId: number,
    taskId: string,
  ): ReturnCodeEnum;
  logout(): void;
  listenToStateUpdate(listener: (state: ZAVVehicleState) => void): void;
  removeAllStateListeners(): void;
  setNewToken(token: string): void;
  setNewTaskId(taskId: string): void;
  enableLogging(): void;
  disableLogging(): void;
  /** "" when there is no log file. */
  getLogFileUri(): string;
}

/** Act on the car of the last successful `initialize`; fail with a `ZAVError`. */
export interface ZAVCarOperations {
  getVehicleState(): Promise<ZAVVehicleState>;
  getLocation: Command;
  getDrivePreparationConfig(): Promise<{ drives: ZAVSchedulePlan[] }>;
  getChargeConfig(): Promise<{ charges: ZAVSchedulePlan[] }>;
  getPreparationConfig(): Promise<{ plans: ZAVPreparationPlan[] }>;
  getAntiTheftAlarmState(): Promise<Flag>;
  getIsLoggingEnabled(): Promise<boolean>;
  getLogFileByteSize(): Promise<number>;
  /** True for a login code of the car's multimedia system. */
  checkQRCode(code: string): Promise<boolean>;

  /** In minutes. */
  startEngine: Command<[duration: number]>;
  stopEngine: Command;
  lockDoors: Command;
  unlockDoors: Command;
  unlockTrunkDoor: Command;
  openPowerTrunkDoor: Command;
  closePowerTrunkDoor: Command;
  hornAndBlinkFlashlights: Command;
  openWindows: Command;
  closeWindows: Command;
  ventilateWindows: Command;
  openSunroof: Command<[type: SunroofTypeEnum]>;
  closeSunroof: Command<[type: SunroofTypeEnum]>;
  tiltSunroof: Command<[type: SunroofTypeEnum]>;
  controlClimate: Command<[params: ZAVClimateParams]>;
  controlSeatsClimate: Command<[params: ZAVClimateParams]>;
  onePressHeating: Command<[params: ZAVClimateParams]>;
  onePressCooling: Command<[params: ZAVClimateParams]>;
  enableSteeringWheelHeating: Command;
  disableSteeringWheelHeating: Command;
  enableWindshieldHeating: Command<[duration: number]>;
  disableWindshieldHeating: Command;
  /** Replaces the whole schedule, as does `configureCharging`. */
  configureDrivePreparation: Command<[config: { isEnabled: boolean; drives: ZAVSchedulePlan[] }]>;
  configureCharging: Command<[config: { isEnabled: boolean; charges: ZAVSchedulePlan[] }]>;
  /** Applies one plan by its `commandType`. */
  configurePreparation: Command<[plan: ZAVPreparationPlan]>;
  enableAntiTheftMode: Command;
  disableAntiTheftMode: Command;

  flushLogFile(): Promise<void>;
  /** Writes pending entries before the file is read or shared. */
  commitLogsToFile(): Promise<void>;
  confirmQRCodeLogin(code: string): Promise<void>;
  cancelQRCodeLogin(code: string): Promise<void>;
}

export type ZAVTelematicsSdk = ZAVSessionOperations & ZAVCarOperations;
