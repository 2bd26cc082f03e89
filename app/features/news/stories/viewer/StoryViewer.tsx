/*
 * Connects the parts of the story screen. `useStoryProgress` holds the active index and the shared
 * values; the gestures write to them, the header draws them, and the slide and the feedback follow
 * the index. Each slide that becomes active goes to `useReadHistory`. Guests get no feedback bar.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar } from 'react-native';

import type { StoryResponse } from '@/api/content/storyRecords';
import { openLink } from '@/navigation/openLink';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { findUnreadSlide } from './readMarks';
import { StoryFeedback } from './StoryFeedback';
import { StoryHeader } from './StoryHeader';
import { StorySlide } from './StorySlide';
import { useReadHistory } from './useReadHistory';
import { useSlideGestures } from './useSlideGestures';
import { useSlidePictures } from './useSlidePictures';
import { useStoryProgress } from './useStoryProgress';

/** Plays a story from the first unread slide. `story` must have slides. A refetch does not restart it. */
export function StoryViewer({ story }: { story: StoryResponse }) {
  const { isAuth } = useAuth();
  const { altStatusBar } = useAppTheme();
  // The status bar style is mounted only while this screen has the focus, so it does not carry
  // over to a screen opened above the viewer.
  const isFocused = useIsFocused();
  const { close } = useSafeNavigation();
  const slides = story.pages;

  // Leaves after the last slide. If that slide has an `exitLink`, `close` is only the fallback for
  // a link that fails to open.
  const navigateOnFinish = () => {
    const exitLink = slides.at(-1)?.exitLink;
    if (exitLink) openLink(exitLink, 'content').catch(close);
    else close();
  };

  // The initializer runs once, so marks written to the history during playback do not move the
  // start. If all slides are read, `findUnreadSlide` returns -1, and the story plays from 0.
  const [startIndex] = useState(() => Math.max(findUnreadSlide(story), 0));
  const isReady = useSlidePictures(slides);
  const progress = useStoryProgress({ slides, startIndex, isReady, onFinish: navigateOnFinish });
  const { gesture, interfaceStyle } = useSlideGestures(progress);
  // The assertion relies on `activeIndex` staying within `pages`. With no slides, reading
  // `slide.id` below would throw.
  const slide = slides[progress.activeIndex]!;
  useReadHistory(story, slide.id);

  return (
    <FullScreenBackLayout
      testID="STORY"
      withSafeArea={false}
      useEffectsTheme={false}
      renderTopBar={
        <StoryHeader
          story={story}
          progressSharedValue={progress.progressSharedValue}
          containerStyle={interfaceStyle}
        />
      }
    >
      {isFocused && <StatusBar barStyle={altStatusBar} animated />}
      <StorySlide slide={slide} gesture={gesture} isTouchedSharedValue={progress.isTouchedSharedValue} />
      {isAuth && (
        <StoryFeedback
          storyId={story.id}
          slide={slide}
          isFeedbackFocusedSharedValue={progress.isFeedbackFocusedSharedValue}
          interfaceStyle={interfaceStyle}
        />
      )}
    </FullScreenBackLayout>
  );
}
