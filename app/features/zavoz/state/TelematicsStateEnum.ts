/** Open doors, boot and hood are "OPEN"; ignition and heaters are "ON". Temperatures are in °C. */
export enum TelematicsStateEnum {
  /** For commands that change no state, like the horn. */
  None = 'NONE',
  /** "ON" while horn and lights are on to help find the car. */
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
  /** Unit of `FuelValue`: "PERCENT" or "LITER". */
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
