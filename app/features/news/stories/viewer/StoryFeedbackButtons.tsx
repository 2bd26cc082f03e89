/*
 * Renders one of three results for a slide: a send button, a pair of reaction buttons, or nothing.
 * The slide's flags and the keyboard and sending state from the parent decide which. Sending a
 * comment is left to `onSend`, while reactions are read and saved here through `useReactions`, so
 * a tap recolours the icon without waiting for the request.
 */
import { StyleSheet } from 'react-native';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { keepFocusProps } from '@/ui/kit/forms/focus/keepFocus';
import { IconEnum } from '@/ui/theme/icons';

import { useReactions } from './useReactions';

const ICON_SIZE = 24;

/**
 * `value` is what gets saved as the reaction, and `label` is a key of the `screenReader`
 * translations. Dislike has the same icon in both states, so only the colour shows that it is
 * chosen.
 */
const reactionButtons = [
  { value: 1, label: 'likeSlide', icon: IconEnum.Like, chosenIcon: IconEnum.LikeFilled },
  { value: -1, label: 'dislikeSlide', icon: IconEnum.Dislike, chosenIcon: IconEnum.Dislike },
] as const;

interface StoryFeedbackButtonsProps {
  storyId: string;
  slide: StoryPageResponse;
  isKeyboardOpen: boolean;
  isSending: boolean;
  onSend: () => void;
}

/** Like and dislike buttons. While the user writes a comment, the send button replaces them. */
export function StoryFeedbackButtons({
  storyId,
  slide,
  isKeyboardOpen,
  isSending,
  onSend,
}: StoryFeedbackButtonsProps) {
  const { about, screenReader } = useLocale().translations;
  const { reaction, saveNewReaction } = useReactions(storyId, slide);

  // `isSending` keeps the spinner in place when the keyboard closes during a request. A slide with
  // comments but without feedback has the send button permanently, because there are no reactions
  // to return to.
  if (slide.isComments && (isSending || isKeyboardOpen || !slide.isFeedback)) {
    return (
      <StyledTouchableOpacity
        {...keepFocusProps}
        accessibilityLabel={about.send}
        aria-busy={isSending}
        disabled={isSending}
        hitSlop={UXTapZone}
        style={styles.button}
        onPress={onSend}
      >
        {isSending ? (
          <ActivityIndicator size={ICON_SIZE} colorVariant="secondary500" />
        ) : (
          <Typography icon={IconEnum.SendMessage} size={ICON_SIZE} colorVariant="SecondaryText" />
        )}
      </StyledTouchableOpacity>
    );
  }
  if (!slide.isFeedback) return null;

  return reactionButtons.map(({ value, label, icon, chosenIcon }) => {
    // A tap on the chosen button takes the reaction back: with `reaction` 1, Like saves 0 and
    // Dislike saves -1.
    const isChosen = reaction === value;
    return (
      <StyledTouchableOpacity
        key={value}
        accessibilityLabel={screenReader[label]}
        aria-selected={isChosen}
        hitSlop={UXTapZone}
        style={styles.button}
        onPress={() => void saveNewReaction(isChosen ? 0 : value)}
      >
        <Typography
          icon={isChosen ? chosenIcon : icon}
          size={ICON_SIZE}
          colorVariant={isChosen ? 'red300' : 'secondary500'}
        />
      </StyledTouchableOpacity>
    );
  });
}

const styles = StyleSheet.create({ button: { marginBottom: 24, padding: 4 } });
