/*
 * Shows what a list displays when it has no rows to show: spinners, skeletons and empty messages,
 * for a part of a page and for a whole page. The last sample is a real scrolling list that can be
 * pulled to refresh. Its refresh only waits and then raises a counter, which the sample's title
 * prints.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { wait } from '@/services/utils/wait';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty, loader } from '@/ui/kit/listStates/Empty';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

/**
 * Numbers from 1 to 12, used both as keys and as the row texts; together the rows are taller than
 * the list, so it can scroll.
 */
const rows = Array.from({ length: 12 }, (_, index) => index + 1);

export function ListStatesSection() {
  const { secondary300BC } = useThemedStyles();
  const [refreshCount, setRefreshCount] = useState(0);
  // The promise settles only after the wait and the counter update, so whoever awaits it learns
  // when the refresh is over.
  const refresh = async () => {
    await wait(1500);
    // The updater form adds to the latest count, not to the one captured when the pull began,
    // before the wait.
    setRefreshCount((count) => count + 1);
  };

  return (
    <>
      <GallerySample title="Empty: loading, the fixed loader, with icon and text">
        <Empty isLoading />
        {loader}
        <Empty
          icon={IconEnum.Sadface}
          text="По вашему запросу ничего не нашлось, попробуйте изменить фильтры"
        />
      </GallerySample>
      <GallerySample title="Skeletons" style={sharedLayoutStyles.gap12}>
        <Empty isLoading isSkeletonMode skeletonItemCount={2} skeletonContainerStyle={styles.skeleton} />
        <Empty
          isLoading
          isSkeletonMode
          skeletonBaseColorVariant="altBackground"
          skeletonHighlightColor="#7F8496"
          skeletonContainerStyle={styles.skeleton}
        />
      </GallerySample>
      <GallerySample title="Whole page: loading, without content">
        {listStateLoader}
        <ListStateEmpty icon={IconEnum.Car} title="В гараже пока пусто" />
      </GallerySample>
      <GallerySample title={`Pull to refresh, done ${refreshCount} times`}>
        <View style={[styles.list, secondary300BC]}>
          <Animated.ScrollView
            nestedScrollEnabled
            refreshControl={<CustomRefreshControl onRefresh={refresh} />}
            testID="GALLERY.REFRESHED_LIST"
          >
            {rows.map((row) => (
              <Typography key={row} style={styles.row}>
                Строка {row}
              </Typography>
            ))}
          </Animated.ScrollView>
        </View>
      </GallerySample>
    </>
  );
}

/**
 * The list needs a fixed height because it scrolls inside the page, which is also why
 * nestedScrollEnabled is set: Android needs it to scroll one vertical list within another.
 */
const styles = StyleSheet.create({
  skeleton: { height: 72, borderRadius: 16 },
  list: { height: 200, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  row: { padding: 12 },
});
