/*
 * Shows who and which car a telematics unit belongs to, and leads to the change of owner and to
 * the tariff. The name comes from the signed-in user, the model from the car found by the route
 * params, and the VIN from the unit's profile, so the rows can fill in at different times. The
 * change of owner is not carried out here: the screen only offers to write an e-mail about it.
 */
import { View } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { getFullName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';

import { FakeInput } from '../frame/FakeInput';
import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { TelematicsTopBar } from '../frame/TelematicsTopBar';
import { useUnitCar } from '../frame/useUnitCar';
import { useTelematicsProfileQuery } from '../queries';

export function ZavozTelematicsProfile() {
  // The whole object is used again: it finds the car, and a copy of it goes to the tariff screen,
  // so that screen opens for the same car.
  const params = useRouteParams('ZavozTelematicsProfile');
  const { translations } = useLocale();
  const texts = translations.telematics.profile;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const fullName = getFullName(useAuth().userData);
  // The rows for name and model are left out while they have no value. The VIN row is always
  // drawn, so it is there before the profile arrives.
  const model = useUnitCar(params)?.carDescr;
  // The VIN on the screen is read from this profile and not from the route, although the route's
  // VIN is what the profile is requested by.
  const unit = useTelematicsProfileQuery(params.vin).data;

  // Waits for the answer to the modal and opens the mail link only if it was confirmed. Any other
  // answer leaves the screen as it was.
  const offerChangeOfOwner = async () => {
    // The address is fixed by the build configuration. It appears on the button of the modal as
    // well as in the link, so the user sees where the message will go before confirming.
    const address = buildConfig.REACT_ZAVOZ_CHANGE_OWNER_EMAIL;
    const { ok } = await showActionModal({
      isIconDisabled: true,
      title: texts.changeOwnerText,
      buttonText: `${texts.changeOwnerButton}${address}`,
    });
    if (ok) await tryToOpenLink(`mailto:${address}`);
  };

  return (
    <TelematicsThemedLayout
      renderTopBar={<TelematicsTopBar title={texts.title} />}
      contentContainerStyle={paddingBottomHorizontal}
    >
      <Typography size={14} style={sharedLayoutStyles.mb12}>
        {texts.profileData}:
      </Typography>
      {!!fullName && <FakeInput label={translations.profile.fullName} value={fullName} />}
      {!!model && <FakeInput label={translations.manual.model} value={model} />}
      <FakeInput label={translations.car.vin} value={unit?.vin ?? ''} />
      <ButtonWithIcon
        styleVariant={ButtonStyleVariantEnum.White}
        simpleLeftIcon
        leftIcon={IconEnum.Desk}
        text={texts.changeOwner}
        style={sharedLayoutStyles.mv8}
        onPress={() => void offerChangeOfOwner()}
      />
      <View style={sharedLayoutStyles.flex} />
      <Button onPress={() => navigation.navigate('ZavozTariff', { ...params })}>
        <ButtonText>{translations.telematics.zavozTariffs.title}</ButtonText>
      </Button>
    </TelematicsThemedLayout>
  );
}
