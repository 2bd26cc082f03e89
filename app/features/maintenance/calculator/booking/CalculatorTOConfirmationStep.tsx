import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';

import { getServiceRecordsQueryKey } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { getDealerPhones } from '@/services/utils/dealers';
import { formattedPrice } from '@/services/utils/numberFormats';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSend } from '@/ui/kit/requests/useSend';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { bookMaintenance } from './bookMaintenance';
import { useBookingSummary } from './useBookingSummary';
import { visitOnce } from '../../booking/visitOnce';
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
  const { alerts, calculatorTO, carService, common, myGarage } = useLocale().translations;
  const texts = calculatorTO.confirmationStep;
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const showErrorModal = useErrorModal();
  const { close } = useSafeNavigation();
  const summary = useBookingSummary();
  const { values, carName, type, dealer } = summary;

  const visit = { car: values, dealerPhone: getDealerPhones({ data: dealer })?.[0] };
  const { send, isSending } = useSend(() => bookMaintenance(summary, userData), {
    once: { getKey: () => visitOnce.getKey(visit), getWay: () => visitOnce.getWay(visit) },
    refreshes: [getServiceRecordsQueryKey()],
    onSuccess: () =>
      void showActionModal({
        variant: 'success',
        title: alerts.requestSent,
        text: `${alerts.serviceRequest.successText}\n\n${carService.roadsideAssistanceCommon.activateCardAfterMaintenance}`,
        buttonText: common.close,
        onClose: close,
      }),
    onFailure: (cause) => {
      aLogger.debugError(
        new Error('Error occurred when trying to book maintenance via the calculator', { cause }),
      );
      showErrorModal(alerts.requestFailed, getFailureText(cause));
    },
  });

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
        onPress: () => void send(),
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
