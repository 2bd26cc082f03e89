import { differenceInMonths } from 'date-fns/differenceInMonths';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { useAuth } from '@/services/auth/useAuth';
import { BrandNames } from '@/services/constants/brands';
import { bulletChar } from '@/services/constants/characters';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { pluralize } from '@/ui/text/pluralize';
import { IconEnum } from '@/ui/theme/icons';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useFormatDay } from '../useFormatDay';

/** The values are keys of `translations.guarantee`. */
export enum GuaranteeTypeEnum {
  Base = 'baseGuarantee',
  Extended = 'extendedGuarantee',
}

interface GuaranteeDetailItemProps {
  guaranteeType: GuaranteeTypeEnum;
  dateStart: string;
  dateEnd: string;
  millage: number;
  /** The owner has not met the conditions. */
  isError?: boolean;
  hasReducedAdditionalSupport?: boolean;
}

/** `note` is shown instead of the period. */
const states = {
  forfeited: { status: 'notActive', icon: IconEnum.Info, color: 'red300', note: 'conditionsNotMet' },
  over: { status: 'passed', icon: IconEnum.Mark, color: 'PrimaryText', note: undefined },
  running: { status: 'active', icon: IconEnum.Mark, color: 'primary500', note: undefined },
  ahead: { status: 'notActive', icon: IconEnum.Info, color: 'secondary500', note: 'activatedAfterWarranty' },
} as const;

function getState({ isError, dateStart, dateEnd }: GuaranteeDetailItemProps, now = new Date()) {
  if (isError) return states.forfeited;
  if (now > parseISO(dateEnd)) return states.over;
  return now > parseISO(dateStart) ? states.running : states.ahead;
}

export function GuaranteeDetailItem(props: GuaranteeDetailItemProps) {
  const { guaranteeType, dateStart, dateEnd, millage, hasReducedAdditionalSupport } = props;
  const { common, formatString, guarantee } = useLocale().translations;
  const brand = BrandNames[Number(useAuth().userData?.brand)] || BrandConfigEnum.Arvel;

  const { conditions, terms } = guarantee[guaranteeType];
  const isReduced = guaranteeType === GuaranteeTypeEnum.Extended && hasReducedAdditionalSupport;
  const conditionList = isReduced
    ? [guarantee.extendedGuarantee.conditions.reducedTerms, ...conditions.list.slice(1)]
    : conditions.list;
  // 29 February: the period ends on the 28th, one day before full years, so round instead of truncating.
  const years = Math.round(differenceInMonths(parseISO(dateEnd), parseISO(dateStart)) / 12);
  const period = pluralize(years, common.yearForms, true);

  return (
    <View testID={`GUARANTEE.${guaranteeType}`} style={sharedLayoutStyles.gap16}>
      <GuaranteeCard {...props} />
      <GuaranteeDetailItemAccordion
        title={conditions.title}
        entries={conditionList.map((entry) => formatString(entry, brand, period, formatNumber(millage)))}
      />
      <GuaranteeDetailItemAccordion
        title={terms.title}
        entries={terms.list.map((entry) => formatString(entry, brand))}
      />
    </View>
  );
}

function GuaranteeCard(props: GuaranteeDetailItemProps) {
  const { guaranteeType, dateStart, dateEnd, isError } = props;
  const { contests, guarantee, myGarage } = useLocale().translations;
  const { primary400BG, red300BG, secondary600BG } = useThemedStyles();
  const formatDay = useFormatDay();

  const { status, icon, color, note } = getState(props);
  const extendedBackground = isError ? red300BG : primary400BG;
  const { from, by } = contests.date;
  const validity = `${myGarage.validUntil}:\n${from.toLowerCase()} ${formatDay(dateStart)} - ${by.toLowerCase()} ${formatDay(dateEnd)}`;

  return (
    <View
      style={[styles.card, guaranteeType === GuaranteeTypeEnum.Base ? secondary600BG : extendedBackground]}
    >
      <Tag
        text={guarantee.status[status]}
        icon={icon}
        iconSize={24}
        iconColorVariant={color}
        labelColorVariant={color}
        iconStyle={styles.tagIcon}
        containerStyle={styles.tag}
      />
      <Typography size={24} fontWeight={600} colorVariant="AlternativeText" accessibilityRole="header">
        {guarantee[guaranteeType].name}
      </Typography>
      <Typography size={14} colorVariant="AlternativeText">
        {note ? guarantee.extendedGuarantee[note] : validity}
      </Typography>
    </View>
  );
}

function GuaranteeDetailItemAccordion({ title, entries }: { title: string; entries: string[] }) {
  const { commonBackground } = useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };

  return (
    <View style={[styles.accordion, commonBackground]}>
      <StyledTouchableOpacity
        aria-expanded={isOpen}
        hitSlop={UXTapZone}
        style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}
        onPress={toggle}
      >
        <Typography size={20} fontWeight={600} style={sharedLayoutStyles.flex}>
          {title}
        </Typography>
        <Typography icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown} size={24} />
      </StyledTouchableOpacity>
      {isOpen &&
        entries.map((entry) => (
          <Typography key={entry} style={sharedLayoutStyles.ml8}>{` ${bulletChar} ${entry}`}</Typography>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', minHeight: 200, padding: 16, borderRadius: 20 },
  tag: { flexDirection: 'row-reverse', alignSelf: 'flex-start', paddingLeft: 12 },
  tagIcon: { marginRight: 0 },
  accordion: { gap: 8, padding: 16, borderRadius: 16 },
});
