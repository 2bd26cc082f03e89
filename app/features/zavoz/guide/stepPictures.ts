import type { ComponentType } from 'react';

import {
  AutorunSwitchesPicture,
  AutorunValuesPicture,
  CarStatePicture,
  HoldPicture,
  LocationPicture,
  MainButtonsPicture,
  OtherButtonsPicture,
  ScorePicture,
  StatisticsPicture,
  TripsPicture,
} from './controlPictures';
import {
  AlarmPicture,
  ChangeOwnerPicture,
  FeaturesPicture,
  GaragePicture,
  HistoryButtonPicture,
  HistoryTabsPicture,
  NoticesPicture,
  OpenCardPicture,
  PhonePicture,
  ProfilePicture,
} from './introPictures';
import {
  CancelTariffPicture,
  CompareTariffsPicture,
  CurrentTariffPicture,
  OrderPicture,
  PaymentPicture,
} from './tariffPictures';

/** For each step of the guide's texts, its pictures in order. */
export const stepPictures: ComponentType[][] = [
  [PhonePicture, FeaturesPicture],
  [GaragePicture, OpenCardPicture],
  [ProfilePicture, ChangeOwnerPicture],
  [NoticesPicture, AlarmPicture, HistoryButtonPicture, HistoryTabsPicture],
  [MainButtonsPicture, OtherButtonsPicture, HoldPicture],
  [CarStatePicture],
  [LocationPicture, TripsPicture],
  [ScorePicture, StatisticsPicture],
  [AutorunSwitchesPicture, AutorunValuesPicture],
  [CurrentTariffPicture, CompareTariffsPicture, OrderPicture, PaymentPicture, CancelTariffPicture],
];
