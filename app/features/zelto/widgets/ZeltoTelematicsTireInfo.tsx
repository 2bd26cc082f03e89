import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DynamicCarImage } from '../carPictures/DynamicCarImage';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { useTelematicsStateQuery } from '../vehicleState/useTelematicsStateQuery';

const PADDING = 12;

const axles = [
  ['leftFront', 'rightFront'],
  ['leftRear', 'rightRear'],
] as const;

const readTire = (state: ZAVVehicleState | undefined, wheel: (typeof axles)[number][number]) => ({
  pressure: state?.[`${wheel}TirePressure`],
  temperature: state?.[`${wheel}TireTemperature`],
  isAlarm: !!state?.[`${wheel}TireAlarm`],
});

interface ZeltoTelematicsTireInfoProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** A heading, rendered only together with the card. */
  children?: ReactNode;
}

export function ZeltoTelematicsTireInfo({ containerStyle, children }: ZeltoTelematicsTireInfoProps) {
  const { commonBGWithShadow } = useThemedStyles();
  const { data: state, isLoading } = useTelematicsStateQuery(useZeltoTelematicsInfo().activeVIN);
  const tires = axles.map((wheels) => wheels.map((wheel) => readTire(state, wheel)));
  const hasFigures = tires.flat().some(({ pressure, temperature }) => (pressure ?? temperature) != null);
  if (!isLoading && !hasFigures) return null;

  return (
    <>
      {children}
      <View testID="ZELTO_TIRES" style={[commonBGWithShadow, styles.card, containerStyle]}>
        {isLoading ? (
          listStateLoader
        ) : (
          <>
            <DynamicCarImage isVertical pictureWidth={screenWidth * 0.52} />
            <View style={styles.figures}>
              {tires.map((axle, index) => (
                <View key={index} style={sharedLayoutStyles.rowBetween}>
                  {axle.map((tire, side) => (
                    <ZeltoTelematicsTireInfoItem key={side} {...tire} alignRight={side > 0} />
                  ))}
                </View>
              ))}
            </View>
          </>
        )}
      </View>
    </>
  );
}

type TireItemProps = ReturnType<typeof readTire> & { alignRight: boolean };

function ZeltoTelematicsTireInfoItem({ pressure, temperature, isAlarm, alignRight }: TireItemProps) {
  const { common } = useLocale().translations;
  const { altBackground, red300BG } = useThemedStyles();
  const figure = {
    fontWeight: 700,
    textAlign: alignRight ? 'right' : 'left',
    colorVariant: isAlarm ? 'AlternativeText' : 'PrimaryText',
  } as const;

  return (
    <View style={[styles.tire, isAlarm ? red300BG : altBackground]}>
      {typeof pressure === 'number' && (
        <Typography {...figure}>
          {pressure.toFixed(1)}
          <Typography size={14} colorVariant={isAlarm ? 'red100' : 'SecondaryText'} textAlign={null}>
            {`\n${common.bar}`}
          </Typography>
        </Typography>
      )}
      {typeof temperature === 'number' && (
        <Typography {...figure}>{`${temperature} ${common.celsiusDegree}`}</Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: PADDING, borderRadius: 20 },
  figures: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', padding: PADDING },
  tire: { width: 80, gap: 8, padding: 12, borderRadius: 16 },
});
