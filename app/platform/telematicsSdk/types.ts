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

type ZAVTireState = { [Key in `${Wheel}Tire${'Pressure' | 'Temperature'}`]?: number } & {
  [Key in `${Wheel}TireAlarm`]?: boolean | number;
};

/** For some cars the SDK returns 1 or 0 in place of booleans, so do not compare with `true`. */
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
  /** Whether the climate control is running. */
  frontConditioner?: Flag;
  /** Degrees Celsius. */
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
  /** Use it if `remainingElectricRange` is missing. */
  dynamicElectricRange?: number;
  lowBattery?: Flag;
  chargeState?: ChargeStateEnum;
  chargeGun?: Flag;
  mileage?: number;
  isParkingEnabled?: Flag;
  parkingRemainingMinutes?: number;
  /** Only in the response of `getLocation`. Missing or 0 if the position is unknown. */
  lat?: number;
  lon?: number;
}

/** Use `vehicleState` only if it contains a `vin`. Otherwise call `getVehicleState`. */
export interface ZAVCommandResult {
  vehicleState?: ZAVVehicleState;
}

/** Omit the fields that the car does not permit. Do not send false or Off. */
export interface ZAVClimateParams extends ZAVSeatLevels {
  /** Minutes. */
  duration?: number;
  enable?: boolean;
  autoConditioner?: boolean;
  /** Degrees Celsius. */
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
  /** Minutes since midnight UTC, from 0 to 1439. */
  startTime: number;
  isEnabled: boolean;
  /** ISO weekdays from 1 to 7 in UTC, or only 0 for a plan that runs once. */
  weekDays: number[];
  /** Minutes. Only for charging plans. */
  duration?: number;
  /** Only in the response. */
  createdAt?: number | string;
}

export interface ZAVPreparationPlan extends ZAVSeatLevels {
  id: string;
  name: string;
  /** Minutes since midnight UTC, from 0 to 1439. */
  startTime: number;
  isEnabled: boolean;
  /** ISO weekdays from 1 to 7 in UTC. */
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
  /** Both only in the response. */
  status?: PreparationStatusEnum;
  createdAt?: number | string;
}

type Command<Arguments extends unknown[] = []> = (...args: Arguments) => Promise<ZAVCommandResult>;

/** Synchronous. They throw a `ZAVError`. */
export interface ZAVSessionOperations {
  /** Successful only if it returns `ReturnCodeEnum.Success`. Call `logout` first. `taskId` may be "". */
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
  /** "" if there is no log file. */
  getLogFileUri(): string;
}

/** For the car of the last successful `initialize`. They reject with a `ZAVError`. */
export interface ZAVCarOperations {
  getVehicleState(): Promise<ZAVVehicleState>;
  getLocation: Command;
  getDrivePreparationConfig(): Promise<{ drives: ZAVSchedulePlan[] }>;
  getChargeConfig(): Promise<{ charges: ZAVSchedulePlan[] }>;
  getPreparationConfig(): Promise<{ plans: ZAVPreparationPlan[] }>;
  getAntiTheftAlarmState(): Promise<Flag>;
  getIsLoggingEnabled(): Promise<boolean>;
  getLogFileByteSize(): Promise<number>;
  /** Whether the code is a sign-in code of the car's multimedia system. */
  checkQRCode(code: string): Promise<boolean>;

  /** `duration` is in minutes. */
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
  /** Replaces all plans, like `configureCharging`. */
  configureDrivePreparation: Command<[config: { isEnabled: boolean; drives: ZAVSchedulePlan[] }]>;
  configureCharging: Command<[config: { isEnabled: boolean; charges: ZAVSchedulePlan[] }]>;
  /** Adds, changes, starts or deletes one plan, depending on its `commandType`. */
  configurePreparation: Command<[plan: ZAVPreparationPlan]>;
  enableAntiTheftMode: Command;
  disableAntiTheftMode: Command;

  flushLogFile(): Promise<void>;
  /** Call it before the log file is read or shared: it writes pending entries. */
  commitLogsToFile(): Promise<void>;
  confirmQRCodeLogin(code: string): Promise<void>;
  cancelQRCodeLogin(code: string): Promise<void>;
}

export type ZAVTelematicsSdk = ZAVSessionOperations & ZAVCarOperations;
