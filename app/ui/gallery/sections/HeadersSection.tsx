/*
 * Shows the header components of the kit in a gallery, each state in its own sample. The close
 * cross of the modal bar and the options of the tooltip write to one piece of state, and the
 * tooltip sample prints it, so a press can be checked by eye without leaving the page. The last
 * sample works differently: its buttons leave the gallery through the navigator and open whole
 * screens.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { MoreTooltip } from '@/ui/kit/headers/MoreTooltip';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';

export function HeadersSection() {
  const navigation = useNavigation();
  // Two samples share this text. The cross of ModalTopBar sets it too, but the result appears
  // further down, beside the tooltip, as "Chosen: the cross".
  const [chosen, setChosen] = useState('nothing');
  // Passed straight to map, which also hands over an index and the array; only the title is taken,
  // so those extras do no harm. Each action closes over its own title: pressing 'Поделиться' makes
  // the line read "Chosen: Поделиться".
  const option = (title: string) => ({ title, icon: IconEnum.Settings, action: () => setChosen(title) });

  return (
    <>
      <GallerySample title="HeaderWithBackButton, with and without a right button">
        <View style={sharedLayoutStyles.forceFullWidth}>
          <HeaderWithBackButton text="Мой автомобиль" />
          <HeaderWithBackButton
            text="A title too long to fit between two buttons"
            rightButtonIcon={IconEnum.Settings}
            rightButtonLabel="Settings"
          />
        </View>
      </GallerySample>
      <GallerySample title="ModalTopBar">
        <ModalTopBar title="Условия использования" onClose={() => setChosen('the cross')} />
      </GallerySample>
      <GallerySample
        title="HeaderButton: variants, disabled"
        style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}
      >
        {[undefined, ButtonStyleVariantEnum.White, ButtonStyleVariantEnum.Black].map((styleVariant) => (
          <HeaderButton
            key={styleVariant ?? 'default'}
            accessibilityLabel={styleVariant ?? 'default'}
            icon={IconEnum.Cross}
            styleVariant={styleVariant}
          />
        ))}
        <HeaderButton accessibilityLabel="Disabled" icon={IconEnum.Cross} disabled />
      </GallerySample>
      <GallerySample title="MoreTooltip" style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
        <MoreTooltip testID="MORE" options={['Редактировать', 'Поделиться'].map(option)}>
          <Typography icon={IconEnum.More} size={24} />
        </MoreTooltip>
        <Typography size={14} colorVariant="SecondaryText">{`Chosen: ${chosen}`}</Typography>
      </GallerySample>
      <GallerySample title="Screens of the kit" style={sharedLayoutStyles.gap8}>
        <ButtonWithText text="No connection" onPress={() => navigation.navigate('NoInternet')} />
        <ButtonWithText text="Soon" onPress={() => navigation.navigate('Soon')} />
      </GallerySample>
    </>
  );
}
