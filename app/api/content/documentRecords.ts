export interface DocumentResponse {
  /** `url` is a path in the files service. */
  file: { url: string };
}

export interface ManualResponse {
  id: string;
  name: string;
  file?: { id: string; fullUrl: string; createdAt: string } | null;
}

export interface ManualSectionResponse {
  id: string;
  title: string;
  /** Undefined for a chapter. */
  parentId?: string | null;
  /** `body` is a JSON text with a list of content blocks. */
  content?: { body: string } | null;
}

export interface ManualSectionDetailResponse extends ManualSectionResponse {
  subsections?: { id: string; title: string }[];
}
