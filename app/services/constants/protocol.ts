// Values that the backend requires. Do not change them.

/** Headers for the backend and the identity service. */
export const PLATFORM_HEADER_KEY = 'x-platform';
export const BRAND_HEADER_KEY = 'x-brand';
export const DEVICE_UUID_HEADER_KEY = 'x-deviceUUID';
export const SESSION_TOKEN_HEADER_KEY = 'xSessionToken';
export const FLOW_TYPE_HEADER_KEY = 'x-flow-type';
export const API_FLOW_TYPE = 'api';

/** Seconds between two confirmation codes. */
export const CODE_SENDING_TIMEOUT = 60;

/** Messages of "login_failed" and "password_change_failed" for errors of the dealer system. */
export const LS_LOGIN_FAILED = 'Cannot login in VuvavUdurs';
export const LS_PWD_CHANGE_FAILED = 'Cannot change password in VuvavUdurs';

/** The event name of all messages to a room of the realtime gateway. */
export const GATEWAY_TOPIC = 'ws-gateway';

export enum WSTopics {
  CarPaint = 'car-paint',
}

/** Sent by the car-wrap configurator when the user removes the wrap. */
export const CAR_NO_PAINT_ID = '0';

/** The gateway room of one session of the car-wrap configurator. */
export const getCarPaintRoom = (id: string | number) => `car-paint-${id}`;

export enum LsClientTypeEnum {
  NotSpecified = 0,
  PhysicalPerson = 1,
  LegalPerson = 2,
  IndividualBusinessman = 3,
}

export enum SendingMethodConfirmationCodeEnum {
  Sms = 'sms',
  Email = 'email',
}

export enum BackendIDPBrokerTopicEnum {
  SaveConfirmationCode = 'save_confirmation_code',
  CreateUser = 'create_user',
  UpdUser = 'upd_user',
  DelUser = 'del_user',
}
