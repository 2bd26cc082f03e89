import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { GeneralHotLine } from '@/features/service/roadAssistance/GeneralHotLine';
import { ScreenLoading } from '@/navigation/ScreenLoading';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/** Most cars are there by then. */
const SLOW_AFTER = 2000;

/** Until there is anything to show. A stranded driver on a bad network must not wait for a number to call. */
export const GarageLoading = () => (
  <View style={sharedLayoutStyles.flex}>
    <ScreenLoading />
    <Animated.View entering={FadeIn.delay(SLOW_AFTER)} style={styles.hotLine}>
      <GeneralHotLine />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({ hotLine: { position: 'absolute', top: '65%', alignSelf: 'center' } });
