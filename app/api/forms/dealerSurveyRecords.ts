export interface DealerSurveySlider {
  /** Id of the question. */
  id: string | number;
  value: number;
  textValue?: string;
}

export interface DealerSurveyAnswer {
  /** Id of the answer. */
  id: string | number;
  /** Whether the user chose it. */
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

/** Survey of a service visit. */
export interface CsiFormDto extends DealerSurveyForm {
  /** The dealer system's id of the work order. */
  wid: number;
}

/** Survey of a car purchase. */
export interface SsiFormDto extends DealerSurveyForm {
  /** The dealer system's id of the car. */
  did: number;
}

/** Arrives with status 200 either way: without `userInfo` the dealer system has refused the survey. */
export interface DealerSurveyResponse {
  /** Shown after a successful sending. */
  userInfo?: string | null;
  /** The reason of the refusal. */
  errorInfo?: string | null;
}
