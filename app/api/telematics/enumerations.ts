type ValueOf<Values> = Values[keyof Values];

export const SendSettingDtoCodeEnum = {
  LabelPower: 'LABEL_POWER',
  HandsFree: 'HANDS_FREE',
  Adj: 'ADJ',
  Authorization: 'AUTHORIZATION',
  RemStartTime: 'REM_START_TIME',
  RemStartCondition: 'REM_START_CONDITION',
  RemStart: 'REM_START',
  Valet: 'VALET',
  ValetOutCondition: 'VALET_OUT_CONDITION',
  ShockSensor: 'SHOCK_SENSOR',
  TiltSensor: 'TILT_SENSOR',
  RollSensor: 'ROLL_SENSOR',
  HeaterGroups: 'HEATER_GROUPS',
  GlassActivation: 'GLASS_ACTIVATION',
  ClimateControlGroups: 'CLIMATE_CONTROL_GROUPS',
} as const;
export type SendSettingDtoCodeEnum = ValueOf<typeof SendSettingDtoCodeEnum>;

export {
  SendSettingDtoCodeEnum as SettingControllerGetSettingsFilterFiltersEnum,
  SendSettingDtoCodeEnum as HistoryControllerGetHistoryTripsFilterFiltersEnum,
  SendSettingDtoCodeEnum as HistoryControllerGetHistoryTripCurrentFilterFiltersEnum,
};

export const TariffConnectionControllerGetTariffsServiceEnum = {
  Subscription: 'SUBSCRIPTION',
  Monitoring: 'MONITORING',
} as const;
export type TariffConnectionControllerGetTariffsServiceEnum = ValueOf<
  typeof TariffConnectionControllerGetTariffsServiceEnum
>;
export { TariffConnectionControllerGetTariffsServiceEnum as TariffConnectionControllerGetCurrentTariffsServiceEnum };

export const GetPaymentWidgetDtoServiceEnum = {
  SUBSCRIPTION: 'SUBSCRIPTION',
  MONITORING: 'MONITORING',
} as const;
export type GetPaymentWidgetDtoServiceEnum = ValueOf<typeof GetPaymentWidgetDtoServiceEnum>;

export const CreateAccountDtoLanguageEnum = { Chinese: 'ZH', Russian: 'RU', English: 'EN' } as const;
export type CreateAccountDtoLanguageEnum = ValueOf<typeof CreateAccountDtoLanguageEnum>;
export { CreateAccountDtoLanguageEnum as ChangeLanguageDtoLanguageEnum };

/** The action for which the user enters the access code. */
export const CheckPasswordDtoSceneEnum = {
  RemoteControl: 0,
  SetNonDigitalPass: 1,
  ChangeRemotePass: 2,
} as const;
export type CheckPasswordDtoSceneEnum = ValueOf<typeof CheckPasswordDtoSceneEnum>;

export const CheckPasswordDtoTypeEnum = { NumericPass: 0, GraphicPass: 1 } as const;
export type CheckPasswordDtoTypeEnum = ValueOf<typeof CheckPasswordDtoTypeEnum>;
export { CheckPasswordDtoTypeEnum as VehicleBodyPasswordTypeEnum };

/** Whether Zelto telematics can be activated for a VIN. */
export const CheckVinZeltoBodyAttributesEnum = { Connected: 1, NonConnected: 0, Unknown: 3 } as const;
export type CheckVinZeltoBodyAttributesEnum = ValueOf<typeof CheckVinZeltoBodyAttributesEnum>;
export { CheckVinZeltoBodyAttributesEnum as CheckVinsZeltoResponseAttributesEnum };

/** Quick actions in the garage, in the order of their editor. */
export const CustomerConfigDtoQuickAccessEnum = {
  EngineStart: 'engine_start',
  Windows: 'windows',
  Trunk: 'trunk',
  Sunroof: 'sunroof',
  FindCar: 'find_car',
  Lock: 'lock',
} as const;
export type CustomerConfigDtoQuickAccessEnum = ValueOf<typeof CustomerConfigDtoQuickAccessEnum>;
export { CustomerConfigDtoQuickAccessEnum as CustomerConfigResponseQuickAccessEnum };

/** Additional values in the garage, in the order of their editor. */
export const CustomerConfigDtoAdditionalInfoEnum = { Climate: 'climate', FuelLevel: 'fuel_level' } as const;
export type CustomerConfigDtoAdditionalInfoEnum = ValueOf<typeof CustomerConfigDtoAdditionalInfoEnum>;
export { CustomerConfigDtoAdditionalInfoEnum as CustomerConfigResponseAdditionalInfoEnum };

export const EFbodyListAlarmTypeEnum = { DriveIn: 0, DriveOut: 1 } as const;
export type EFbodyListAlarmTypeEnum = ValueOf<typeof EFbodyListAlarmTypeEnum>;
export { EFbodyListAlarmTypeEnum as EFinsertDtoAlarmTypeEnum };

export const EFbodyListFenceTypeEnum = { Round: 0, Square: 1 } as const;
export type EFbodyListFenceTypeEnum = ValueOf<typeof EFbodyListFenceTypeEnum>;
export { EFbodyListFenceTypeEnum as EFinsertDtoFenceTypeEnum };

export const EFbodyListStateEnum = { Disabled: 0, Enabled: 1 } as const;
export type EFbodyListStateEnum = ValueOf<typeof EFbodyListStateEnum>;
export { EFbodyListStateEnum as EFstateChangeDtoStateEnum };

export const AuthorityListDtoStateEnum = { Off: 0, On: 1 } as const;
export type AuthorityListDtoStateEnum = ValueOf<typeof AuthorityListDtoStateEnum>;
export { AuthorityListDtoStateEnum as AuthorityBodyListStateEnum };

/** "On": the function is always shared with the car. "Off": the owner chooses whether to share it. */
export const ListRemoteItemsBodyChooseTypeEnum = { Off: 0, On: 1 } as const;
export type ListRemoteItemsBodyChooseTypeEnum = ValueOf<typeof ListRemoteItemsBodyChooseTypeEnum>;

export const VehicleBodyPowerTypeEnum = { PureElectric: 0, Hybrid: 1, FuelOil: 2 } as const;
export type VehicleBodyPowerTypeEnum = ValueOf<typeof VehicleBodyPowerTypeEnum>;

export const VehicleBodyVehicleTypeEnum = {
  Sedan: 0,
  SUV: 1,
  LargeBus: 2,
  MediumBus: 3,
  MicroBus: 4,
  HeavyVehicle: 5,
  MediumTrucks: 6,
  MicroTrucks: 7,
  AgriculturalVehicles: 8,
  Motorcycles: 9,
  Trailers: 10,
  SpecialVehicles: 11,
  Other: 12,
} as const;
export type VehicleBodyVehicleTypeEnum = ValueOf<typeof VehicleBodyVehicleTypeEnum>;

/** "Bound" is the owner, "RemoteAuthorization" a user with shared access. */
export const VehicleBodyAuthorizeTypeEnum = { Bound: 0, RemoteAuthorization: 1 } as const;
export type VehicleBodyAuthorizeTypeEnum = ValueOf<typeof VehicleBodyAuthorizeTypeEnum>;

export const VehicleBodyAirConditionerTypeEnum = { ElectricAir: 0, AutomaticAir: 1 } as const;
export type VehicleBodyAirConditionerTypeEnum = ValueOf<typeof VehicleBodyAirConditionerTypeEnum>;

export const VehicleBodyIsHaveLoAndHiEnum = { No: 0, Yes: 1 } as const;
export type VehicleBodyIsHaveLoAndHiEnum = ValueOf<typeof VehicleBodyIsHaveLoAndHiEnum>;

export const VehicleBodySkylightTypeEnum = { PowerSkylight: 0, PanoramicSkylight: 1 } as const;
export type VehicleBodySkylightTypeEnum = ValueOf<typeof VehicleBodySkylightTypeEnum>;

export const SimStateBodySimStateEnum = { Test: 0, Stock: 1, Active: 2, Deactivated: 3 } as const;
export type SimStateBodySimStateEnum = ValueOf<typeof SimStateBodySimStateEnum>;
