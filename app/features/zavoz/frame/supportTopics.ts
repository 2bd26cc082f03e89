/*
 * Offers the support topics as value and label pairs, and turns a chosen topic into a subject
 * line.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

export enum ZavozTelematicsSupportTopicsEnum {
  CancelTariff = 'CancelTariff',
  Other = 'Other',
}

/** Labels are getters, because this module may be loaded before the language is set. */
export const DEFAULT_ZAVOZ_SUPPORT_TOPICS = [
  {
    value: ZavozTelematicsSupportTopicsEnum.CancelTariff,
    get label() {
      return localizedStrings.telematics.zavozTariffs.cancelTariff;
    },
  },
  {
    value: ZavozTelematicsSupportTopicsEnum.Other,
    get label() {
      return localizedStrings.appSurvey.expectationQuestion.options.other;
    },
  },
];

/**
 * Reads the label at call time, so the subject is in the current language. With no topic chosen,
 * nothing matches and the subject is empty.
 */
export const getZavozTelematicsSupportTopicSubject = (topic: ZavozTelematicsSupportTopicsEnum | undefined) =>
  DEFAULT_ZAVOZ_SUPPORT_TOPICS.find(({ value }) => value === topic)?.label ?? '';
