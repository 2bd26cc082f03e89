import type { ImageResponse } from '@/api/client/ImageResponse';

import type { ContestStatusEnum } from './enumerations';

export interface ContestWinnerResponse {
  id: string;
  /** Id of the account. */
  userId: string;
  /** Id of the community profile. */
  comUserId?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  photo?: ImageResponse | null;
}

export interface ContestPrizeResponse {
  id: string;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
  winners?: ContestWinnerResponse[] | null;
}

export interface ContestResponse {
  id: string;
  title: string;
  subTitle?: string | null;
  description?: string | null;
  status: ContestStatusEnum;
  dateStart: string;
  dateEnd: string;
  previewImage?: ImageResponse | null;
  detailImage?: ImageResponse | null;
  /** Whether the text on the card must be light. */
  isDarkPreview?: boolean;
  colorVariant?: string | null;
  tags?: string[] | null;
  /** The first one is the main prize. */
  prizes?: ContestPrizeResponse[] | null;
  winners?: ContestWinnerResponse[] | null;
  /** The user's own applications. */
  applications?: unknown[] | null;
  /** For the winners. */
  contactPhone?: string | null;
}

export interface ContestVictoryResponse {
  /** Id of the contest. */
  id: string;
  prize: ContestPrizeResponse;
}

export interface ContestApplicationBody {
  data: {
    lastName: string;
    phoneNumber: string;
    linkToPost: string;
    /** `code` of the dealer. */
    dealerPointId: string;
    /** `id` of the dealer. */
    dealerId: string;
    carModel: { id: string | number; name: string };
  };
}
