/*
 * Shows the personal part of the profile editor: the phone number, the shared personal fields and
 * a link to the password change. The inputs register in the form of the surrounding context, so
 * this component needs a provider with `EditorValues` above it. The password is not part of that
 * form; the link only navigates to another screen.
 */
import { StyleSheet } from 'react-native';

import { FieldInputWithAvailabilityCheck } from '@/features/auth/signIn/FieldInputWithAvailabilityCheck';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { Spacer } from '@/ui/kit/forms/Spacer';

import { type EditorValues, getOwnPhone } from './editorValues';
import { nextFieldSettings, PersonalDataConfig } from '../fields/PersonalDataConfig';

export function ProfileSettingsPersonalConfig() {
  const { auth, profile } = useLocale().translations;
  const { userData } = useAuth();
  const navigation = useAppNavigation();
  // Settings spread later win, so `nextFieldSettings` decides the return key behaviour wherever
  // `phoneFieldSettings` sets the same props. `currentValue` has to come from `getOwnPhone`: the
  // form holds the masked number, and the raw one from the token would not equal it.
  return (
    <>
      <FieldInputWithAvailabilityCheck<EditorValues>
        {...phoneFieldSettings}
        {...nextFieldSettings}
        fieldName="phone"
        mode="phone"
        label={profile.phone}
        currentValue={getOwnPhone(userData?.ext)}
        cannotUseError={profile.phoneChange.cannotUsePhone}
      />
      <PersonalDataConfig />
      <Spacer />
      <StyledTouchableOpacity style={styles.link} onPress={() => navigation.navigate('ChangePassword')}>
        <Typography size={14} colorVariant="primary300" textAlign="center">
          {auth.changePassword.change}
        </Typography>
      </StyledTouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: 8 } });
