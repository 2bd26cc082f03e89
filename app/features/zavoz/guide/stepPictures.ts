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

/** Same order as `telematics.onboarding.steps` in the translations. */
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
