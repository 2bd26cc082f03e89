export interface DealerSurveySlider {
  id: string | number;
  value: number;
  textValue?: string;
}

export interface DealerSurveyAnswer {
  id: string | number;
  isActive: boolean;
  textValue?: string;
}

interface DealerSurveyForm {
  ctid: number;
  sliders: DealerSurveySlider[];
  primaryAnswers: DealerSurveyAnswer[];
  secondaryAnswers: DealerSurveyAnswer[];
  comment?: string;
}

/** After a service visit. */
export interface CsiFormDto extends DealerSurveyForm {
  /** Id of the work order in the dealer system. */
  wid: number;
}

/** After a car purchase. */
export interface SsiFormDto extends DealerSurveyForm {
  /** Id of the car in the dealer system. */
  did: number;
}

/** Status 200 can be an error: without `userInfo` the dealer system has rejected the survey. */
export interface DealerSurveyResponse {
  /** Text for the user after success. */
  userInfo?: string | null;
  /** Text for the user after an error. */
  errorInfo?: string | null;
}
