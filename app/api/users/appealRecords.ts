import type { AppealHistoryResponseAnswerEnum } from './enumerations';

/** One request for the user's opinion on an appeal, with the answer once there is one. */
export interface AppealHistoryResponse {
  id: string;
  /** The dealer system's id of the appeal. */
  appealId: string | number;
  /** Number within the appeal, from 1. */
  messageId: number;
  answer?: AppealHistoryResponseAnswerEnum | null;
  rating?: number | null;
  createdAt: string;
  updatedAt: string;
}

export interface CreateHistoryPointDto {
  /** Number within the appeal, from 1. */
  messageId: number;
  rating?: number;
  answer?: AppealHistoryResponseAnswerEnum;
  comment?: string;
}
