/*
 * Shows the autorun settings of one unit as a form and sends the edited values for that unit. The
 * settings query feeds the form hook, and the resulting form object is the state shared by the
 * whole screen: the controls receive it, and the submit control reads its dirty flag and sends its
 * values. The form hook runs on each render, but the controls appear only once QueryView calls its
 * child function. Editing and sending are separate steps, so nothing is sent until the user
 * applies.
 */
import { ScrollView } from 'react-native';

import { SendSettingDtoCodeEnum as Code } from '@/api/telematics/enumerations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { ZavozTelematicsDurationPicker } from '../blockSettings/autorunPickers';
import {
  SettingRow,
  SettingSwitch,
  ZavozTelematicsRemStartCondition,
  ZavozTelematicsSettingsBooleanButton,
} from '../blockSettings/settingControls';
import { ZAVOZ_AUTORUN_SETTINGS } from '../blockSettings/settingsForm';
import { useApplySettings } from '../blockSettings/useApplySettings';
import { type SettingsForm, useSettingsForm } from '../blockSettings/useSettingsForm';
import { ZavozTelematicsSettingsSubmit } from '../blockSettings/ZavozTelematicsSettingsSubmit';
import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { useTelematicsSettingsQuery } from '../queries';

const { contentAboveTabBar, flex, mb16, paddingHorizontal } = sharedLayoutStyles;

/** Settings of the automatic engine start. */
export function ZavozBlockSettingsScreen() {
  const { zidaduSettings } = useLocale().translations.telematics;
  const { unitId } = useRouteParams('ZavozBlockSettings');
  // With a stale time of zero, cached settings count as outdated at once, so opening the screen
  // again fetches them anew instead of relying on an earlier answer.
  const settings = useTelematicsSettingsQuery(unitId, ZAVOZ_AUTORUN_SETTINGS, { staleTime: 0 });
  // Hooks cannot wait for QueryView, so this one also runs while settings.data is still undefined
  // and has to accept that.
  const form = useSettingsForm(settings.data);
  // The flags have different reach: either one makes the submit control busy, but only isSending
  // is passed down to the controls.
  const { send, isSending, isApplying } = useApplySettings(unitId);

  return (
    <TelematicsThemedLayout
      testID="ZAVOZ_BLOCK_SETTINGS"
      renderTopBar={<HeaderWithBackButton text={zidaduSettings.title} />}
      useAnimatedScrollView={false}
      contentContainerStyle={flex}
    >
      <QueryView query={settings} loading={<Empty isLoading containerStyle={flex} />}>
        {() => (
          <>
            <Controls form={form} isSending={isSending} />
            <ZavozTelematicsSettingsSubmit
              isDirty={form.isDirty}
              isBusy={isSending || isApplying}
              onApply={() => void send(form.values)}
            />
          </>
        )}
      </QueryView>
    </TelematicsThemedLayout>
  );
}

function Controls({ form, isSending }: { form: SettingsForm; isSending: boolean }) {
  const texts = useLocale().translations.telematics.zidaduSettings;
  // These names decide both whether the heater section appears and what it holds: with none, the
  // heading and the row are left out together. Each name is also a React key, so it must be unique
  // within its code.
  const heaters = form.getSwitchNames(Code.HeaterGroups);

  return (
    <ScrollView contentContainerStyle={[paddingHorizontal, contentAboveTabBar]}>
      {heaters.length > 0 && (
        <>
          <Heading>{texts.heaterGroups.select}</Heading>
          <SettingRow>
            {heaters.map((name) => (
              <ZavozTelematicsSettingsBooleanButton key={name} form={form} name={name} />
            ))}
          </SettingRow>
        </>
      )}
      <Heading>{texts.engineSettings}</Heading>
      <SettingSwitch
        form={form}
        code={Code.GlassActivation}
        name="ENABLED"
        icon={IconEnum.WindowVentilate}
        text={texts.autoCloseWindowsOnAutorun}
      />
      <Heading>{texts.engineSettings}</Heading>
      <SettingRow label={texts.remStartTime} size={20}>
        <ZavozTelematicsDurationPicker form={form} isSending={isSending} />
      </SettingRow>
      {form.getSwitchNames(Code.RemStartCondition).map((name) => (
        <ZavozTelematicsRemStartCondition key={name} form={form} nameEnabled={name} />
      ))}
    </ScrollView>
  );
}

/**
 * The header role lets screen readers announce the sections and jump between them.
 */
const Heading = ({ children }: { children: string }) => (
  <Typography size={24} fontWeight={600} accessibilityRole="header" style={mb16}>
    {children}
  </Typography>
);
