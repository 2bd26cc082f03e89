import type { StoriesResponsePositionEnum, StoriesResponseTextColorEnum } from './enumerations';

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
  /** Milliseconds. */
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
  /** Name of a button style in the UI kit. */
  buttonStyle?: string | null;
  /** Opened after this page if the story ends here. */
  exitLink?: string | null;
  /** Whether the user can like or dislike the page. */
  isFeedback: boolean;
  isComments: boolean;
  reaction?: StoryReaction | null;
}

export interface StoryResponse extends StoriesResponse {
  pages: StoryPageResponse[];
  /** Viewed pages by id. */
  history?: Record<string, boolean> | null;
}

/** Like, dislike or no reaction. */
export type StoryReaction = 1 | -1 | 0;

export interface SaveHistoryStoryDto {
  /** All viewed pages, not only the new ones. */
  readStatus: Record<string, boolean>;
}

export interface SaveReactionStoryPageDto {
  reaction: StoryReaction;
}

export interface SaveCommentStoryPageDto {
  comment: string;
}
