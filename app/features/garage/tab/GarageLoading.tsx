import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { GeneralHotLine } from '@/features/service/roadAssistance/GeneralHotLine';
import { ScreenLoading } from '@/navigation/ScreenLoading';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/** Most users' cars have loaded by then. */
const HOT_LINE_DELAY_MS = 2000;

/** After a while it also shows the hotline: a driver with a breakdown and a slow network needs the number. */
export const GarageLoading = () => (
  <View style={sharedLayoutStyles.flex}>
    <ScreenLoading />
    <Animated.View entering={FadeIn.delay(HOT_LINE_DELAY_MS)} style={styles.hotLine}>
      <GeneralHotLine />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({ hotLine: { position: 'absolute', top: '65%', alignSelf: 'center' } });
