import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { NotificationResponse } from '@/api/notifications/notificationRecords';
import { Age } from '@/features/community/post/Age';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { SwipeRow } from '@/ui/kit/swipeRow/SwipeRow';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const PANEL_WIDTH = 100;

interface NotificationCardProps {
  data: NotificationResponse;
  onPress: (notification: NotificationResponse) => void;
  onDelete: (id: string) => void;
}

export const NotificationCard = memo(function NotificationCard({
  data,
  onPress,
  onDelete,
}: NotificationCardProps) {
  const { common } = useLocale().translations;
  const { altBackground, commonBackgroundWithBorder, primary400BG } = useThemedStyles();

  return (
    <SwipeRow
      key={data.id}
      testID="NOTIFICATION"
      actionLabel={common.delete}
      threshold={50}
      style={[sharedLayoutStyles.paddingHorizontal, styles.row, commonBackgroundWithBorder]}
      panelStyle={[sharedLayoutStyles.center, styles.panel]}
      renderPanel={(translation) => <PanelText translation={translation} text={common.delete} />}
      onAction={() => onDelete(data.id)}
    >
      <View
        testID={data.isRead ? undefined : 'NOTIFICATION.UNREAD'}
        style={[styles.dot, data.isRead ? altBackground : primary400BG]}
      />
      <StyledTouchableOpacity
        style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}
        onPress={() => onPress(data)}
      >
        <Typography size={16}>{data.title}</Typography>
        <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.flexGrow}>
          {data.description}
        </Typography>
        <Age size={14} since={data.createdAt} />
      </StyledTouchableOpacity>
    </SwipeRow>
  );
});

function PanelText({ translation, text }: { translation: SharedValue<number>; text: string }) {
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(PANEL_WIDTH + translation.get(), 0) }],
  }));
  return (
    <Animated.View style={slide}>
      <Typography size={14} colorVariant="white">
        {text}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 100, paddingVertical: 12, borderBottomWidth: 1 },
  dot: { width: 12, height: 12, marginTop: 5, borderRadius: 6 },
  panel: { width: PANEL_WIDTH, backgroundColor: COLORS.red300 },
});
