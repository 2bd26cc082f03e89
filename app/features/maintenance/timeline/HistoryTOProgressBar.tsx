/*
 * Draws the timeline as a horizontal track with a dot for each row and a marker on the way to the
 * next one. Two shared values from `useTimelineProgress` move it: one shifts the whole track, the
 * other sets how far it is filled. The filled width is applied twice, to a coloured bar under the
 * dots and to a layer above them that carries the thin line and the marker. The component just
 * reads these values, and the hook's owner passes them in.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getDotTitle } from './rules/ageTexts';
import type { TimelineRow } from './rules/planTimeline';
import {
  HISTORY_TO_PROGRESS_BAR_ITEM_DIM,
  HISTORY_TO_PROGRESS_BAR_ITEM_MARGIN,
  HISTORY_TO_PROGRESS_TRACK_HP,
  calcHistoryTOProgressPosition,
} from './useTimelineProgress';
import type { useTimelineProgress } from './useTimelineProgress';

/**
 * The dot size and the side padding come from the module that calculates the position. Different
 * values here could draw the dots away from the places where the marker is expected.
 */
const DOT = HISTORY_TO_PROGRESS_BAR_ITEM_DIM;
const INSET = HISTORY_TO_PROGRESS_TRACK_HP;
/**
 * Leaves 10 above and 10 below a centred dot.
 */
const TRACK_HEIGHT = DOT + 20;
const TITLE_WIDTH = 100;
const TITLE_RISE = 42;
const MARKER = 38;

interface ProgressBarProps extends ReturnType<typeof useTimelineProgress> {
  rows: readonly TimelineRow[];
  /** Distance between the marker and the next dot, as a share of a step. */
  rest: number;
}

/** Hidden from screen readers, because the list below has the same information. */
export function HistoryTOProgressBar({ rows, rest, animatedSV, progressEqualizerSV }: ProgressBarProps) {
  const { translations } = useLocale();
  const { commonBackground, primary400BG, secondary200BG } = useThemedStyles();

  // Moves the track as a whole, so the dots, the titles and the marker keep their places relative
  // to each other.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: progressEqualizerSV.get() }] }));
  // `rest` holds the marker back from the dot. With an animated value of 3 and a rest of 0.25, the
  // position is calculated for 2.75. Early in the animation the difference can be negative, such
  // as 0.1 - 0.25, and is then held at 0. `INSET` is added because the first dot starts after the
  // track's padding. `rest` is a dependency so that a new value reaches the animated style.
  const fill = useAnimatedStyle(
    () => ({ width: INSET + calcHistoryTOProgressPosition(Math.max(animatedSV.get() - rest, 0)) }),
    [rest],
  );

  // The order of the children is the drawing order: the bar first, then the dots, then the line
  // with the marker on top.
  return (
    <View aria-hidden style={styles.window}>
      <Animated.View style={[sharedLayoutStyles.rowCenter, styles.track, secondary200BG, slide]}>
        <Animated.View style={[styles.thumb, primary400BG, fill]} />
        {rows.map(({ item, isLast, isNext }) => (
          <HistoryTOProgressBarItem
            key={item.id}
            isLast={isLast}
            title={isNext ? getDotTitle(translations, item) : undefined}
          />
        ))}
        <Animated.View style={[sharedLayoutStyles.rowCenter, styles.thumb, fill]}>
          <View style={[styles.path, commonBackground]} />
          <View testID="TIMELINE.MARKER" style={[sharedLayoutStyles.center, styles.marker, primary400BG]}>
            <View style={[styles.markerCore, commonBackground]} />
          </View>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The title is positioned absolutely, so its width of 100 does not push the dots apart. The last
 * dot has no margin, and the track ends right after its padding.
 */
function HistoryTOProgressBarItem({ title, isLast }: { title?: string; isLast: boolean }) {
  const { secondary100 } = useAppTheme();
  return (
    <View style={[styles.dot, !isLast && styles.gap, { backgroundColor: secondary100 }]}>
      {!!title && (
        <Typography textAlign="center" colorVariant="primary400" style={styles.title}>
          {title}
        </Typography>
      )}
    </View>
  );
}

/**
 * Room for the title. It starts 42 above the dot, and the dot lies 10 below the top of the track,
 * so 42 - 10 = 32. Change this together with `TITLE_RISE`.
 */
const ROOM_ABOVE = 32;
/**
 * How far the marker sticks out above and below the track. With a dot of 8, for example, the track
 * would be 28 high and the overhang (38 - 28) / 2 = 5.
 */
const MARKER_OVERHANG = (MARKER - TRACK_HEIGHT) / 2;

/**
 * The negative offsets centre things: half the marker's width to the right puts its middle on the
 * end of the filled part, and half the difference between the dot and the title puts the title's
 * middle over the dot.
 */
const styles = StyleSheet.create({
  // Clips the track, which can be wider than the screen, but not the title and the marker.
  window: { height: ROOM_ABOVE + TRACK_HEIGHT + MARKER_OVERHANG, overflow: 'hidden' },
  track: {
    position: 'absolute',
    top: ROOM_ABOVE,
    left: layoutPadding,
    height: TRACK_HEIGHT,
    paddingHorizontal: INSET,
    borderRadius: 40,
  },
  thumb: { position: 'absolute', top: 0, bottom: 0, left: 0, paddingLeft: INSET, borderRadius: 40 },
  path: { flex: 1, height: 2 },
  marker: {
    position: 'absolute',
    top: -MARKER_OVERHANG,
    right: -MARKER / 2,
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
  },
  markerCore: { width: 24, height: 24, borderRadius: 12 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  gap: { marginRight: HISTORY_TO_PROGRESS_BAR_ITEM_MARGIN },
  title: {
    position: 'absolute',
    top: -TITLE_RISE,
    left: (DOT - TITLE_WIDTH) / 2,
    width: TITLE_WIDTH,
    maxWidth: TITLE_WIDTH,
  },
});
