/** Structured texts from the backend: sections of the car manuals and legal texts. */
export type ContentBlock =
  | { kind: 'text'; data: TextBlockData }
  | { kind: 'heading'; data: HeadingBlockData }
  | { kind: 'prompt'; data: PromptBlockData }
  | { kind: 'table'; data: TableBlockData }
  | { kind: 'image'; data: ImageBlockData }
  | { kind: 'bulletList'; data: TextBlockData[] };

export interface TextBlockData {
  text: string;
}

export interface HeadingBlockData {
  level: number;
  /** The section's number; not shown when empty or 0. */
  number?: number | string | null;
  text: string;
}

export interface PromptBlockData {
  type: string;
  /** The name of an icon; its first letter may be lowercase. */
  icon?: string | null;
  title: string;
  text: string;
}

export interface TableBlockData {
  columns?: TableColumn[] | null;
  rows?: TableRow[] | null;
}

export interface TableColumn {
  title?: string;
  /** The key of the column's values in each row. */
  name: string;
  width?: number | null;
  /** A column with sub-columns is a group heading and has no values. */
  columns?: TableColumn[] | null;
}

export type TableRow = Record<string, string | number | ContentBlock | null | undefined>;

export interface ImageBlockData {
  /** A path relative to the backend's URL. */
  url: string;
}
