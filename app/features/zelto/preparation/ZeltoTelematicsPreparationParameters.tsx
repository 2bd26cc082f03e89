/*
 * Lists what a preparation plan will do, with a status tag above the rows when the status has a
 * text. The temperature row stands for the air conditioner, and the remaining options follow in
 * the order of `planOptions`. Options that are off produce no row, so a plan with nothing switched
 * on shows the tag at most.
 */
import { StyleSheet, View } from 'react-native';

import { PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { planOptions } from './planOptions';

/** The air conditioner is displayed as its temperature. */
const displayableParameters = planOptions.filter((option) => option !== 'airConditioner');

/**
 * Other statuses, and plans without one, get the fallback colour in
 * `calculatePreparationPlanStatusInfo`.
 */
const statusDots = {
  [PreparationStatusEnum.Started]: 'primary400BG',
  [PreparationStatusEnum.Completed]: 'green200BG',
  [PreparationStatusEnum.Failed]: 'red300BG',
} as const;

/**
 * A status without a translation becomes an empty string, which the component takes as the sign to
 * leave out the tag.
 */
const calculatePreparationPlanStatusInfo = ({ status }: ZAVPreparationPlan) => ({
  dotBackgroundVariant: lookUp(statusDots, status) ?? ('secondary500BG' as const),
  status: lookUp(localizedStrings.telematics.preparation.statuses, status) ?? '',
});

export function ZeltoTelematicsPreparationParameters({ item }: { item: ZAVPreparationPlan }) {
  const { common, telematics } = useLocale().translations;
  const labels = telematics.preparation.parameters;
  const { status, dotBackgroundVariant } = calculatePreparationPlanStatusInfo(item);

  // The filter drops false, missing values and level 0 alike. For example, with `airConditioner`
  // on, 21.5 degrees, `leftVentilationLevel` 2 and `sideMirrorHeating` false, there are two rows:
  // the temperature and the name of level 2. Options that are not levels show the general text for
  // "on".
  return (
    <View style={sharedLayoutStyles.gap4}>
      {!!status && (
        <Tag
          isEnabled
          text={status}
          fontSize={12}
          colorVariant="secondary200BG"
          dotBackgroundVariant={dotBackgroundVariant}
          containerStyle={styles.status}
        />
      )}
      {!!item.airConditioner && (
        <ParameterRow label={labels.temperature} value={`${item.temperature} ${common.celsiusDegree}`} />
      )}
      {displayableParameters
        .filter((option) => item[option])
        .map((option) => (
          <ParameterRow
            key={option}
            label={labels[option]}
            value={option.endsWith('Level') ? lookUp(telematics.climate.levels, item[option]) : common.onLong}
            colorVariant="primary400"
          />
        ))}
    </View>
  );
}

function ParameterRow({
  label,
  value,
  colorVariant,
}: {
  label: string;
  /**
   * Optional because a level may have no name in the translations. The row then shows its label
   * alone.
   */
  value?: string;
  /**
   * Left out for the temperature, so only the options that are switched on are highlighted.
   */
  colorVariant?: TextColorName;
}) {
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
      <Typography size={12} colorVariant="SecondaryText" style={sharedLayoutStyles.flex}>
        {label}
      </Typography>
      <Typography size={12} colorVariant={colorVariant}>
        {value}
      </Typography>
    </View>
  );
}

/**
 * `flex-start` keeps the tag as wide as its content instead of stretching it across the column.
 */
const styles = StyleSheet.create({ status: { alignSelf: 'flex-start', marginBottom: 4 } });
