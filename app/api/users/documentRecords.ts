import type { UserDocumentTypeEnum } from './enumerations';
import type { StoredPictureResponse } from './StoredPictureResponse';

export interface UserDocumentResponse {
  id: string;
  name: string;
  type: UserDocumentTypeEnum;
  images: StoredPictureResponse[];
}

export interface UserDocumentCreateDto {
  type: UserDocumentTypeEnum;
  /** The number of the document. */
  value: string;
  name: string;
  /** Id of the car in the users service. */
  carId?: string;
  /** Ids of uploaded pictures. At least one is required. */
  files: string[];
}
