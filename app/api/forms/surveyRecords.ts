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
  /** Its presence tells an open survey from a closed one. */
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
  /** Shown only while their `triggerValue` is met. */
  childs?: CustomSurveyQuestion[];
  /**
   * JSON text: the grades `{"from":1,"to":6}` below a score question, an answer's id in double quotes below a
   * checkbox or radio question.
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
    /** The text, the chosen answer's id, the score, or the ids of the ticked answers. */
    value: string | number | string[];
  }[];
}
