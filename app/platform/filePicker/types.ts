export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes; 0 when the system does not tell. */
  size: number;
}

export interface FilePickerOptions {
  /** MIME types, also in the form "image/*"; any file when absent. */
  types?: string[];
  isMultiple?: boolean;
}

/** Empty when the owner cancels. */
export type PickFiles = (options?: FilePickerOptions) => Promise<PickedFile[]>;
