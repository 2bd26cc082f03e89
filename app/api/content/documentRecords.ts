export interface DocumentResponse {
  /** `url` is a path under the files service. */
  file: { url: string };
}

/** Owner's manual of a model. */
export interface ManualResponse {
  id: string;
  name: string;
  /** The whole manual as PDF. */
  file?: { id: string; fullUrl: string; createdAt: string } | null;
}

export interface ManualSectionResponse {
  id: string;
  title: string;
  /** Absent at the top level. */
  parentId?: string | null;
  /** `body` is the JSON text of a list of content blocks. */
  content?: { body: string } | null;
}

export interface ManualSectionDetailResponse extends ManualSectionResponse {
  subsections?: { id: string; title: string }[];
}
