import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ServiceEventResponse } from '@/api/users/externalCarRecords';
import { calculatorTOSharedStyles } from '@/features/maintenance/calculator/calculatorTOSharedStyles';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonIcon } from '@/ui/kit/buttons/ButtonIcon';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

const { Black } = ButtonStyleVariantEnum;

interface ServiceButtonProps {
  carId: number;
  events: readonly ServiceEventResponse[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** Lists recalls and other service events in a button that opens the booking form. */
export function ServiceButton({ carId, events, containerStyle }: ServiceButtonProps) {
  const { carService, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { search } = useRouteParams('CarDetails');
  if (events.length === 0) return null;

  return (
    <Button
      styleVariant={Black}
      style={[calculatorTOSharedStyles.entryButton, styles.button, containerStyle]}
      onPress={() => navigation.navigate('ScheduleService', { carId, search })}
    >
      {({ pressed }) => (
        <>
          <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
            <ButtonText styleVariant={Black} textAlign="left" fontWeight={600}>
              {myGarage.activeService}
            </ButtonText>
            <ButtonIcon
              icon={IconEnum.ArrowRight}
              sizeVariant={ButtonIconSizeEnum.Medium}
              styleVariant={Black}
              isPressed={pressed}
            />
          </View>
          <ServiceEventsItem title={carService.topDealers.book} />
          {events.map((event) => (
            <ServiceEventsItem key={event.serviceEventId} item={event} />
          ))}
        </>
      )}
    </Button>
  );
}

function ServiceEventsItem({ item, title }: { item?: ServiceEventResponse; title?: string }) {
  const paragraphs = [item?.header || title, item?.notes].filter(Boolean);
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
      <Typography
        icon={item?.docNumber ? IconEnum.Document : IconEnum.Service}
        size={20}
        colorVariant="primary400"
      />
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}>
        {paragraphs.map((text, index) => (
          <Typography key={index} size={14} lineHeight="lh20" colorVariant="SecondaryText">
            {text}
          </Typography>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'column', alignItems: 'stretch', gap: 12, paddingVertical: 16 },
});
