import type {
  CustomSurveyQuestionResponseTypeEnum,
  CustomSurveyResponseTriggerTypeEnum,
  CustomSurveyResponseTypeEnum,
  SurveyResponseTypeEnum,
} from './enumerations';

export interface OpenSurvey {
  id: string;
  type: CustomSurveyResponseTypeEnum;
  name: string;
  /** Only open surveys have this field. */
  triggerType: CustomSurveyResponseTriggerTypeEnum;
}

export interface ClosedSurvey {
  id: string;
  type: SurveyResponseTypeEnum;
  name: string;
  createdAt: string;
}

interface SurveyImage {
  id: string;
  fullUrl: string;
  description?: string | null;
}

export interface CustomSurveyAnswer {
  id: string;
  text: string;
  description?: string | null;
  image?: { fullUrl: string } | null;
}

export interface CustomSurveyQuestion {
  id: string;
  type: CustomSurveyQuestionResponseTypeEnum;
  question: string;
  description?: string | null;
  isRequired: boolean;
  images?: SurveyImage[];
  answers?: CustomSurveyAnswer[];
  /** Each child is shown only if the answer matches its `triggerValue`. */
  childs?: CustomSurveyQuestion[];
  /**
   * JSON text. For a score: the range `{"from":1,"to":6}`. For checkbox and radio questions: the id of an
   * answer in double quotes.
   */
  triggerValue?: string | null;
}

export interface CustomSurvey {
  id: string;
  type: CustomSurveyResponseTypeEnum;
  name: string;
  description?: string | null;
  questions: CustomSurveyQuestion[];
}

export interface CustomSurveyDto {
  id: string;
  questions: {
    id: string;
    /** A text, the id of the selected answer, a score, or the ids of the checked answers. */
    value: string | number | string[];
  }[];
}
