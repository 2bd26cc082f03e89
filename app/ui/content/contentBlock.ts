/** Structured texts: the sections of the car manuals, as the backend stores them, and the legal texts. */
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
  /** Number of the section; none when empty or 0. */
  number?: number | string | null;
  text: string;
}

export interface PromptBlockData {
  type: string;
  /** Name of a glyph, whose first letter may be small. */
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
  /** Key of the column's values in the rows. */
  name: string;
  width?: number | null;
  /** Makes the column a heading over these, without values of its own. */
  columns?: TableColumn[] | null;
}

export type TableRow = Record<string, string | number | ContentBlock | null | undefined>;

export interface ImageBlockData {
  /** Path below the backend's address. */
  url: string;
}
