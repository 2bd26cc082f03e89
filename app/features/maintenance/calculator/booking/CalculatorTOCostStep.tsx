import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import type { LSMaintenanceCalculation } from '@/api/garage/calculatorRecords';
import { bulletChar } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TotalCost } from './TotalCost';
import { keepOfferedWorks } from '../auxiliaryWorks';
import { getSelection, useCalculatorForm } from '../calculatorForm';
import { useAuxiliaryWorksQuery, useTOCalculationQuery } from '../queries';
import { StepPage } from '../StepPage';
import type { StepProps } from '../steps';

const sum = (lines: readonly { Price?: number | null }[] | null | undefined) =>
  (lines ?? []).reduce((total, { Price }) => total + (Number(Price) || 0), 0);

const Line = ({ text, price }: { text: string; price?: number | null }) => (
  <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12, sharedLayoutStyles.flex]}>
    <Typography size={14} style={sharedLayoutStyles.flex}>
      {text}
    </Typography>
    {price != null && (
      <Typography size={14} fontWeight={700}>
        {formattedPrice(price)}
      </Typography>
    )}
  </View>
);

function WorksAndParts({ MainWorks, MainItems }: LSMaintenanceCalculation) {
  const texts = useLocale().translations.calculatorTO.costStep;
  const { secondary300BC } = useThemedStyles();
  return (
    <>
      <Accordion
        label={`${texts.mainWork} ${formattedPrice(sum(MainWorks))}`}
        style={sharedLayoutStyles.gap8}
      >
        {MainWorks?.map(({ Descr }, index) => (
          <View key={index} style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
            <Typography size={14}>{bulletChar}</Typography>
            <Line text={Descr} />
          </View>
        ))}
      </Accordion>
      <Accordion label={texts.mainParts}>
        {MainItems?.map(({ Descr, Price }, index) => (
          <View key={index} style={[styles.part, secondary300BC]}>
            <Line text={Descr} price={Price ?? 0} />
          </View>
        ))}
      </Accordion>
    </>
  );
}

export function CalculatorTOCostStep({ setNextStep }: StepProps) {
  const { calculatorTO, common } = useLocale().translations;
  const texts = calculatorTO.costStep;
  const { showActionModal } = useActionCallback();
  const { control, change, getValues } = useCalculatorForm();
  const selection = getSelection(getValues());
  const auxiliaryWorks = useWatch({ control, name: 'auxiliaryWorks' });
  const works = useAuxiliaryWorksQuery(selection);
  const calculation = useTOCalculationQuery(
    { ...selection, auxiliaryWorks },
    { placeholderData: keepPreviousData },
  );

  const offeredWorks = keepOfferedWorks(auxiliaryWorks, works.data ?? []);
  const dropWithdrawnWorks = useEffectEvent(() => works.data && change({ auxiliaryWorks: offeredWorks }));
  useEffect(() => void dropWithdrawnWorks(), [works.data]);

  const ticked = works.data?.filter(({ WorkId }) => WorkId && auxiliaryWorks[WorkId]);
  const total = sum(calculation.data?.MainWorks) + sum(calculation.data?.MainItems) + sum(ticked);
  const isPriced = !!calculation.data && !calculation.isPlaceholderData && total > 0;
  const isConfirming = useRef(false);
  const confirm = async () => {
    // The second tap of a double tap in the dialog reaches the button behind it, while the dialog is closing.
    if (isConfirming.current) return;
    isConfirming.current = true;
    const { ok } = await showActionModal({ title: texts.costCouldDiffer, buttonText: common.continue });
    isConfirming.current = false;
    if (!ok) return;
    // If the works could not be loaded, the price contains none of them, so none may be booked.
    change({ price: total, auxiliaryWorks: offeredWorks });
    setNextStep();
  };

  // The first loading replaces the whole page. Later ones do not, so that open sections stay open.
  const [isShown, setIsShown] = useState(false);
  if (!isShown && !works.isLoading && !calculation.isLoading) setIsShown(true);
  if (!isShown) return listStateLoader;

  const isWaitingForNetwork = calculation.isPlaceholderData && calculation.isPaused;
  return (
    <StepPage
      button={{ disabled: !isPriced || works.isLoading, onPress: () => void confirm() }}
      footer={calculation.data && <TotalCost price={total} />}
      gap={12}
    >
      <QueryView
        isCompact
        query={isWaitingForNetwork ? { ...calculation, data: undefined } : calculation}
        loading={listStateLoader}
      >
        {(lines) => <WorksAndParts {...lines} />}
      </QueryView>
      <QueryView
        isCompact
        query={works}
        loading={null}
        empty={null}
        failureStyle={!calculation.data && sharedLayoutStyles.hidden}
      >
        {(offered) => (
          <Accordion label={texts.auxiliaryWork}>
            {offered.map(
              ({ WorkId, Descr, Price }) =>
                !!WorkId && (
                  <Checkbox
                    key={WorkId}
                    doNotWrapChildrenWithText
                    containerStyle={sharedLayoutStyles.gap12}
                    value={auxiliaryWorks[WorkId]}
                    onChange={(isTicked) =>
                      change({ auxiliaryWorks: { ...auxiliaryWorks, [WorkId]: isTicked } })
                    }
                  >
                    <Line text={Descr} price={Price || null} />
                  </Checkbox>
                ),
            )}
          </Accordion>
        )}
      </QueryView>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  part: { flexDirection: 'row', paddingVertical: 8, borderBottomWidth: StyleSheet.hairlineWidth },
});
