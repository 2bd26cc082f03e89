import type { AppealHistoryResponseAnswerEnum } from './enumerations';

/** A request to rate an appeal, with the user's answer if there is one. */
export interface AppealHistoryResponse {
  id: string;
  /** Id of the appeal in the dealer system. */
  appealId: string | number;
  /** Number within the appeal, starting from 1. */
  messageId: number;
  answer?: AppealHistoryResponseAnswerEnum | null;
  rating?: number | null;
  createdAt: string;
  updatedAt: string;
}

export interface CreateHistoryPointDto {
  /** Number within the appeal, starting from 1. */
  messageId: number;
  rating?: number;
  answer?: AppealHistoryResponseAnswerEnum;
  comment?: string;
}
