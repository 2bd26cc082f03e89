import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { VehicleBodyAirConditionerTypeEnum } from '@/api/telematics/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { Row } from '@/ui/kit/cards/Row';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ClimateCarControlButton } from '../climate/cabin/ClimateCarControlButton';
import { ZeltoTelematicsButtonModalProvider } from '../climate/cabin/ZeltoTelematicsButtonModalProvider';
import { ZeltoTelematicsClimateCarControls } from '../climate/cabin/ZeltoTelematicsClimateCarControls';
import {
  AirPurificationSwitcher,
  ZeltoTelematicsCoolingSwitcher,
  ZeltoTelematicsHeatingSwitcher,
} from '../climate/controls/climateSwitchers';
import { ZeltoTelematicsClimateModeButtons } from '../climate/controls/ZeltoTelematicsClimateModeButtons';
import { ZeltoTelematicsDurationPicker } from '../climate/controls/ZeltoTelematicsDurationPicker';
import { ZeltoTelematicsTemperaturePicker } from '../climate/controls/ZeltoTelematicsTemperaturePicker';
import { ZeltoTelematicsApplyClimateMode } from '../climate/form/ClimateForm';
import { getTemperatureBounds, getTemperatureScale } from '../climate/form/temperatures';
import { useClimateControl } from '../climate/useClimateControl';
import { CarStateView } from '../vehicleState/CarStateView';
import { useActiveCar } from '../vehicleState/useActiveCar';

export function ZeltoTelematicsClimateControl() {
  const { title } = useLocale().translations.telematics.climate;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { shadow } = useThemedStyles();
  const { vehicle } = useActiveCar();
  const { form, ...applying } = useClimateControl();
  const { lower = 22, upper = 28 } = getTemperatureBounds(vehicle);

  return (
    <FormProvider {...form}>
      <ZeltoTelematicsButtonModalProvider>
        <FullScreenBackLayout
          useScrollView
          renderTopBar={<HeaderWithBackButton text={title} />}
          contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap8]}
        >
          <CarStateView>
            <ZeltoTelematicsClimateCarControls {...applying} />
            <Row style={sharedLayoutStyles.gap8}>
              <ClimateCarControlButton
                name="isClimateControlEnabled"
                icon={IconEnum.TurnOn}
                iconSize={32}
                disabled={applying.isApplying}
                style={[styles.power, shadow]}
                onChange={() => applying.applyChanges(ZeltoTelematicsApplyClimateMode.climateControl)}
              />
              {vehicle?.airConditionerType === VehicleBodyAirConditionerTypeEnum.ElectricAir ? (
                <ZeltoTelematicsClimateModeButtons {...applying} />
              ) : (
                <ZeltoTelematicsTemperaturePicker {...applying} {...getTemperatureScale(vehicle)} />
              )}
            </Row>
            <ZeltoTelematicsDurationPicker
              isFullwidth
              isApplying={applying.isApplying}
              vehicleAirDuration={vehicle?.maxAirDuration}
            />
            <ZeltoTelematicsHeatingSwitcher {...applying} temperature={upper} />
            <ZeltoTelematicsCoolingSwitcher {...applying} temperature={lower} />
            <AirPurificationSwitcher {...applying} />
          </CarStateView>
        </FullScreenBackLayout>
      </ZeltoTelematicsButtonModalProvider>
    </FormProvider>
  );
}

const styles = StyleSheet.create({ power: { flex: 1, height: 'auto', borderRadius: 20 } });
