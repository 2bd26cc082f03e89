import { StyleSheet, View } from 'react-native';

import neonLights from '@/assets/animations/neonLights.json';
import { getGreeting } from '@/features/auth/lock/getGreeting';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { useAuth } from '@/services/auth/useAuth';
import { entireScreenHeight } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { NeonScene } from '@/ui/media/artwork/NeonScene';

/** The neon theme greets the user instead of showing the logo. */
export function BootstrapNeon() {
  const { userData } = useAuth();
  const { topPosition, paddingTop } = useSafeAreaStyles();
  const firstName = userData?.ext?.first_name;
  const greeting = getGreeting(new Date().getHours());

  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <NeonScene />
      </View>
      <VectorAnimation
        source={neonLights}
        isLooping
        resizeMode="cover"
        style={[styles.lights, topPosition]}
      />
      <View style={paddingTop}>
        <Typography size={24} fontWeight={700} color="#FFFFFF" textAlign="center" style={styles.text}>
          {firstName ? `${greeting},\n${firstName}` : greeting}
        </Typography>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  lights: { position: 'absolute', width: '100%', height: entireScreenHeight * 0.3 },
  text: { marginTop: 30 },
});
