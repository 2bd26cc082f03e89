import type { ComponentType } from 'react';

import {
  AccessCodePicture,
  ChooseActionsPicture,
  GeneralControlPicture,
  HeatingPicture,
  HoldPicture,
  HubPicture,
  IndicatorsPicture,
  QuickPanelPicture,
  SettingsPicture,
  TemperaturePicture,
  TiresPicture,
} from './controlPictures';
import {
  FindCarPicture,
  PlacesPicture,
  SendToCarPicture,
  ZoneCrossingPicture,
  ZoneNoticePicture,
  ZoneShapesPicture,
} from './mapPictures';
import {
  DepartureTimePicture,
  InvitePicture,
  SharedListPicture,
  SharedPeriodPicture,
  WeekdaysPicture,
} from './planningPictures';

/** Pictures for each slide, one per paragraph. Additional ones are shown below the text. */
export const slidePictures: (ComponentType | undefined)[][] = [
  [undefined, GeneralControlPicture],
  [PlacesPicture, SettingsPicture],
  [QuickPanelPicture, ChooseActionsPicture],
  [HoldPicture, AccessCodePicture],
  [IndicatorsPicture, TiresPicture],
  [HubPicture],
  [GeneralControlPicture],
  [TemperaturePicture, HeatingPicture],
  [FindCarPicture, PlacesPicture, SendToCarPicture],
  [ZoneShapesPicture, ZoneCrossingPicture, ZoneNoticePicture],
  [InvitePicture, SharedPeriodPicture, SharedListPicture],
  [DepartureTimePicture, WeekdaysPicture],
  [SettingsPicture],
];
