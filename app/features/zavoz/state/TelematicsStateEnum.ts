/** What a unit reports. Doors, boot and hood read "OPEN", ignition and heaters "ON"; degrees are Celsius. */
export enum TelematicsStateEnum {
  /** Stands for the effect of a command that no state shows. */
  None = 'NONE',
  /** "ON" while horn and lights help to find the car. */
  AlarmStatus = 'ALARM_STATUS',
  /** "GUARD_MODE_ON", "GUARD_MODE_OFF" or "SERVICE_STATE_MODE". */
  Mode = 'MODE',
  EngineTemp = 'ENGINE_TEMP',
  VehicleChargeVolt = 'VEHICLE_CHARGE_VOLT',
  SalonTemp = 'SALON_TEMP',
  OutdoorTemp = 'OUTDOOR_TEMP',
  Ignition = 'IGNITION',
  /** "RUNNING" or "STOPPED". */
  EngineState = 'ENGINE_STATE',
  /** "PERCENT" or "LITER": the unit of the fuel value. */
  FuelType = 'FUEL_TYPE',
  FuelValue = 'FUEL_VALUE',
  MileageKm = 'MILEAGE_KM',
  HeaterGlass = 'HEATER_GLASS',
  HeaterSeats = 'HEATER_SEATS',
  HeaterWheel = 'HEATER_WHEEL',
  DoorFrontLeft = 'DOOR_FRONT_LEFT',
  DoorFrontRight = 'DOOR_FRONT_RIGHT',
  DoorBackLeft = 'DOOR_BACK_LEFT',
  DoorBackRight = 'DOOR_BACK_RIGHT',
  DoorBoot = 'DOOR_BOOT',
  Hood = 'HOOD',
  /** "CLOSED" or "OPEN". */
  CarLock = 'CAR_LOCK',
  BleLocalAddress = 'BLE_LOCAL_ADDRESS',
  BleNumber = 'BLE_NUMBER',
}
