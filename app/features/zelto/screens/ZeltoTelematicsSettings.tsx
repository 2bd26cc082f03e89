/*
 * Lists the telematics settings: entries that open other screens, and a few controls that bring
 * their own behavior. Changing the code and unbinding the car share one code setup screen, which
 * tells them apart by the `type` in the route params. Both need the active VIN, while the other
 * entries written out here navigate without it.
 */
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';

import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { HubEntry } from '../hub/HubEntry';
import { ZeltoTelematicsAlarmNotificationsSwitcher } from '../settings/ZeltoTelematicsAlarmNotificationsSwitcher';
import { ZeltoTelematicsAutorunButton } from '../settings/ZeltoTelematicsAutorunButton';
import { ZeltoTelematicsLoggingConfig } from '../settings/ZeltoTelematicsLoggingConfig';

export function ZeltoTelematicsSettings() {
  const { appSurvey, manual, telematics } = useLocale().translations;
  const { settings } = telematics;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // The VIN can be missing when no car is active. The list renders the same way then, and only the
  // two entries that go through `askForCode` depend on it.
  const { activeVIN: vin } = useZeltoTelematicsInfo();

  // The press itself neither changes the code nor unbinds the car; it only opens the setup screen.
  // The red entry, for example, passes `{ type: 'unbind', vin }`. The union type keeps other
  // values from being passed here.
  const askForCode = (type: 'change-code' | 'unbind') => {
    // Without a VIN the press has no effect, because the setup screen needs to know which car it
    // acts on. The VIN travels in the params, so that screen is given the car that was active at
    // the moment of the press.
    if (vin) navigation.navigate('ZeltoTelematicsCodeSetup', { type, vin });
  };

  return (
    <FullScreenBackLayout
      useScrollView
      testID="ZELTO_SETTINGS"
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.pt8, sharedLayoutStyles.gap8]}
      renderTopBar={<HeaderWithBackButton text={settings.title} />}
    >
      <HubEntry
        text={settings.changePassword}
        leftIcon={IconEnum.Guard}
        onPress={() => askForCode('change-code')}
      />
      <HubEntry
        text={appSurvey.reportProblem.title}
        leftIcon={IconEnum.Service48}
        onPress={() => navigation.navigate('ZeltoTelematicsReportProblem')}
      />
      <HubEntry
        text={settings.configureQuickActions.title}
        leftIcon={IconEnum.SettingsAlt}
        onPress={() => navigation.navigate('ZeltoTelematicsConfigEdit')}
      />
      <HubEntry
        text={manual.title}
        leftIcon={IconEnum.Info}
        onPress={() => navigation.navigate('ZeltoTelematicsOnboarding')}
      />
      <ZeltoTelematicsAutorunButton />
      <ZeltoTelematicsAlarmNotificationsSwitcher />
      <ZeltoTelematicsLoggingConfig />
      <HubEntry
        text={settings.unbind}
        leftIcon={IconEnum.UnbindCar}
        styleVariant={ButtonStyleVariantEnum.Red}
        onPress={() => askForCode('unbind')}
      />
    </FullScreenBackLayout>
  );
}
