import { useFormContext, useWatch } from 'react-hook-form';
import { View, StyleSheet } from 'react-native';

import { CarPicture } from '@/features/cars/carImages/CarPicture';
import type { LSUserCar } from '@/features/cars/lsCarQueries';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface ActivationForm {
  vin: string;
}

/** Radio button that sets `vin` in the parent form. */
export function CertificateCarItem({ VinNumber, CarDescr, picture }: LSUserCar & { picture?: string }) {
  const { primary400, secondary500 } = useAppTheme();
  const { altBackground } = useThemedStyles();
  const { setValue } = useFormContext<ActivationForm>();
  const isChosen = useWatch<ActivationForm>({ name: 'vin' }) === VinNumber;

  return (
    <StyledTouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={[sharedLayoutStyles.rowCenter, styles.row, altBackground]}
      onPress={() => setValue('vin', VinNumber, { shouldValidate: true })}
    >
      <CarPicture uri={picture} style={styles.picture} />
      <View style={sharedLayoutStyles.flex}>
        <Typography fontWeight={600}>{CarDescr}</Typography>
        <Typography>{VinNumber}</Typography>
      </View>
      <View
        style={[
          styles.mark,
          isChosen ? { backgroundColor: primary400, borderColor: primary400 } : { borderColor: secondary500 },
        ]}
      />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, padding: 12, paddingRight: 16, borderRadius: 16 },
  picture: { width: 50, height: 50 },
  mark: { width: 14, height: 14, borderRadius: 7, borderWidth: 1 },
});
