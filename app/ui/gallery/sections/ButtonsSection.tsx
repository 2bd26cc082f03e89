/*
 * Shows three buttons for each style variant: normal, loading and disabled. All of them share one
 * press handler, so the counter at the top reveals whether a loading or disabled button still lets
 * a press through.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { GallerySample } from '../GallerySample';
import { useButtonGround } from '../useButtonGround';

export function ButtonsSection() {
  // Gives the sample's background style for a variant, looked up once per row below.
  const getGround = useButtonGround();
  const [pressCount, setPressCount] = useState(0);
  const press = () => setPressCount((count) => count + 1);

  // Rows come from the enum's values, so a new variant appears here without an edit; the value
  // doubles as key and title and must stay unique.
  return (
    <>
      <Typography size={14} style={sharedLayoutStyles.mb16} aria-live="polite">
        Presses: {pressCount}
      </Typography>
      {Object.values(ButtonStyleVariantEnum).map((variant) => (
        <GallerySample key={variant} title={variant} style={getGround(variant)}>
          <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
            <ButtonWithText styleVariant={variant} text="Button" style={styles.button} onPress={press} />
            <ButtonWithText
              styleVariant={variant}
              text="Loading"
              isLoading
              style={styles.button}
              onPress={press}
            />
            <ButtonWithText
              styleVariant={variant}
              text="Disabled"
              disabled
              style={styles.button}
              onPress={press}
            />
          </View>
        </GallerySample>
      ))}
    </>
  );
}

/**
 * With flex 1 the three buttons split the row's width equally, whatever their text.
 */
const styles = StyleSheet.create({ button: { flex: 1, paddingHorizontal: 8 } });
