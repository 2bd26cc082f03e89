import type { StoriesResponsePositionEnum, StoriesResponseTextColorEnum } from './enumerations';

/** A story's cover. */
export interface StoriesResponse {
  id: string;
  position?: StoriesResponsePositionEnum | null;
  isRead: boolean;
  imageUrl: string;
  buttonText?: string | null;
  textColor?: StoriesResponseTextColorEnum | null;
}

export interface StoryPageResponse {
  id: string;
  /** In milliseconds. */
  duration?: number | null;
  backgroundImageUrl?: string | null;
  backgroundColor?: string | null;
  animationFile?: string | null;
  animationWidth?: number | null;
  animationHeight?: number | null;
  title?: string | null;
  text?: string | null;
  buttonText?: string | null;
  buttonLink?: string | null;
  /** Name of a button style of the UI kit. */
  buttonStyle?: string | null;
  /** Opened when the story ends on this page. */
  exitLink?: string | null;
  /** Whether the page takes likes and dislikes. */
  isFeedback: boolean;
  isComments: boolean;
  /** The user's own. */
  reaction?: StoryReaction | null;
}

export interface StoryResponse extends StoriesResponse {
  pages: StoryPageResponse[];
  /** The pages that the user has seen, by their ids. */
  history?: Record<string, boolean> | null;
}

/** A like, a dislike, or neither. */
export type StoryReaction = 1 | -1 | 0;

export interface SaveHistoryStoryDto {
  /** All pages seen so far, not only the new ones. */
  readStatus: Record<string, boolean>;
}

export interface SaveReactionStoryPageDto {
  reaction: StoryReaction;
}

export interface SaveCommentStoryPageDto {
  comment: string;
}
