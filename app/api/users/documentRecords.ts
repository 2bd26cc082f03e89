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
  /** The document's number. */
  value: string;
  name: string;
  /** This service's id of the car. */
  carId?: string;
  /** Ids of uploaded pictures, at least one. */
  files: string[];
}
