import { StyleSheet, View } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A placeholder for a future feature. Its text is the same in every language. */
export function Soon() {
  const { commonBackground } = useThemedStyles();
  return (
    <View style={[StyleSheet.absoluteFill, sharedLayoutStyles.center, commonBackground]}>
      <Paragraph size={14} weight={500}>
        Скоро появится
      </Paragraph>
    </View>
  );
}
