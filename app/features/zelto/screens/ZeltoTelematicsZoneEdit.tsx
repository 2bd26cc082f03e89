/*
 * Creates or edits a control zone in two steps, first the form fields and then the map. The first
 * step pushes the same route again with the current values in the params, and the new instance
 * starts its own form from them. Map changes therefore stay in the second form, and going back
 * shows the first as it was left. Only the map step saves, once the values can be turned into a
 * complete zone.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { EFbodyListFenceTypeEnum } from '@/api/telematics/enumerations';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { EditorFooter } from '../lists/EditorFooter';
import { useZoneSaving } from '../zones/useZoneSaving';
import { isZoneFormFilled, ZeltoTelematicsZoneForm } from '../zones/ZeltoTelematicsZoneForm';
import { ZeltoTelematicsZoneFormMap } from '../zones/ZeltoTelematicsZoneFormMap';
import { getZoneControlDefaultValues, toNewZone, type ZoneFormValues } from '../zones/zoneForm';

/**
 * The order here is the order of the dots. The names must match the `step` route param, because
 * the active dot and the `testID` depend on it.
 */
const STEPS = ['form', 'map'] as const;

/** The editor has two steps. Both use this route, each with its own form. */
export function ZeltoTelematicsZoneEdit() {
  const { common, community, telematics } = useLocale().translations;
  const texts = telematics.zoneControl.edit;
  const { secondary400, secondary700 } = useAppTheme();
  const navigation = useAppNavigation();
  // Without params this is the form step of a new zone. `item` is the zone being edited and has to
  // be passed on to the map step, because saving happens there and `useZoneSaving` needs it.
  const { step = 'form', form: given, item } = useRouteParams('ZeltoTelematicsZoneEdit') ?? {};
  // On the map step the values from the first step take precedence; otherwise the defaults come
  // from `item`, or describe a new zone if there is none. They are read only once, when this
  // instance mounts.
  const form = useForm({ defaultValues: given ?? getZoneControlDefaultValues(item), mode: 'onTouched' });
  // Watching all values renders the screen on each change, which keeps the footer buttons up to
  // date. The cast is needed because `useWatch` types the fields as possibly missing.
  const values = useWatch({ control: form.control }) as ZoneFormValues;
  const { save, isSaving } = useZoneSaving(item);

  // Has no value until the form describes a complete zone. It disables the save button and also
  // guards the press handler, so `save` is not called without a zone.
  const zone = toNewZone(values);
  // A `Square` zone asks the user to set a rectangle; any other type asks for a center.
  const mapTask = values.zoneType === EFbodyListFenceTypeEnum.Square ? texts.setRect : texts.setCenter;
  // `push` adds a second instance on top of this one. `navigate` with the name of the current
  // route could reuse this screen, and its form would not read the new values.
  const openMap = () => {
    // Close the keyboard first, so that it does not stay open over the map.
    Keyboard.dismiss();
    // Ignore a double tap: the map would be opened twice.
    if (navigation.isFocused())
      navigation.push('ZeltoTelematicsZoneEdit', { step: 'map', form: values, item });
  };

  return (
    <FullScreenBackLayout
      isBackgroundStaticImage
      renderTopBar={<HeaderWithBackButton text={item ? texts.editTitle : texts.title} />}
      testID={`ZONE_EDIT.${step.toUpperCase()}`}
    >
      <View style={styles.steps}>
        {STEPS.map((name) => (
          <View
            key={name}
            style={[
              styles.dot,
              name === step
                ? { width: 24, backgroundColor: secondary700 }
                : { backgroundColor: secondary400 },
            ]}
          />
        ))}
      </View>
      <Typography fontWeight={600} textAlign="center" style={styles.task}>
        {step === 'form' ? texts.fillData : mapTask}
      </Typography>

      <FormProvider {...form}>
        {step === 'form' ? <ZeltoTelematicsZoneForm /> : <ZeltoTelematicsZoneFormMap values={values} />}
      </FormProvider>

      {step === 'form' ? (
        <EditorFooter
          text={community.continue}
          icon={IconEnum.ArrowRight}
          disabled={!isZoneFormFilled(values)}
          onPress={openMap}
        />
      ) : (
        <EditorFooter
          text={common.save}
          disabled={!zone}
          isLoading={isSaving}
          onPress={() => zone && save(zone)}
        />
      )}
    </FullScreenBackLayout>
  );
}

/**
 * A radius of 3 is half of the 6 point size and makes a dot round. The active dot overrides the
 * width with 24 and becomes a pill, so the row takes 24 + 8 + 6 = 38 points.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 8, marginBottom: 24 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  task: { marginHorizontal: layoutPadding, marginBottom: 20 },
});
