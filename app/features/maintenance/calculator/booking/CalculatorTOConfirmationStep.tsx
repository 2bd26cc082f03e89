import { useQueryClient } from '@tanstack/react-query';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWayBack } from '@/navigation/useWayBack';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText, getSendingFailureTitle } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { getDealerPhones } from '@/services/utils/dealers';
import { formattedPrice } from '@/services/utils/numberFormats';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSend } from '@/ui/kit/requests/useSend';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { bookMaintenance } from './bookMaintenance';
import { useBookingSummary } from './useBookingSummary';
import { getVisitMoment } from '../../visits/getVisitMoment';
import { StepPage } from '../StepPage';

function CalculatorTOConfirmationItem({ title, text }: { title: string; text?: string | null }) {
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  return (
    <View style={[styles.item, secondary300BC]}>
      <Typography colorVariant="SecondaryText">{title}</Typography>
      <Typography size={18} textAlign="right">
        {text || common.noData}
      </Typography>
    </View>
  );
}

export function CalculatorTOConfirmationStep() {
  const { alerts, calculatorTO, carService, common, formatString, myGarage } = useLocale().translations;
  const texts = calculatorTO.confirmationStep;
  const client = useQueryClient();
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useWayBack();
  const summary = useBookingSummary();
  const { values, carName, type, dealer } = summary;

  // Whoever has swiped the good news away gets it again with the next press, not a second visit.
  const [news, setNews] = useState('');
  const tellSuccess = (text: string) => {
    setNews(text);
    void showActionModal({
      variant: 'success',
      title: alerts.requestSent,
      text,
      buttonText: common.close,
      onClose: close,
    });
  };
  const { send, isSending } = useSend(
    () =>
      bookMaintenance(client, summary, userData).catch((cause: unknown) => {
        throw new Error('Error occurred when trying to book maintenance via the calculator', { cause });
      }),
    {
      onSuccess: (earlier) =>
        tellSuccess(
          earlier
            ? formatString(alerts.serviceRequest.earlierText, getVisitMoment(earlier))
            : `${alerts.serviceRequest.successText}\n\n${carService.roadsideAssistanceCommon.activateCardAfterMaintenance}`,
        ),
      onFailure: (failure) => {
        const { cause } = failure as Error;
        void showActionModal({
          variant: 'error',
          title: getSendingFailureTitle(cause),
          text: getFailureText(cause),
          ...offerCall(dealer && getDealerPhones({ data: dealer })?.[0]),
          buttonText: common.close,
        });
      },
    },
  );

  const rows = [
    [texts.toType, type?.Descr],
    [texts.car, carName],
    [common.vin, values.vin],
    [texts.dealer, [dealer?.Descr, dealer?.Address].filter(Boolean).join('\n')],
    [texts.price, formattedPrice(values.price)],
    [texts.phone, values.phone],
    [texts.date, format(values.date, 'P p')],
  ] as const;

  return (
    <StepPage
      button={{
        text: myGarage.scheduleService,
        disabled: isSending,
        isLoading: isSending,
        onPress: () => (news ? tellSuccess(news) : void send()),
      }}
      gap={24}
      testID="CONFIRMATION_SCREEN"
    >
      {rows.map(([title, text]) => (
        <CalculatorTOConfirmationItem key={title} title={title} text={text} />
      ))}
    </StepPage>
  );
}

const styles = StyleSheet.create({ item: { gap: 4, paddingBottom: 4, borderBottomWidth: 1 } });
