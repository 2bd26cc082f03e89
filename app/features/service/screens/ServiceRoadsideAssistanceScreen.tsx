/*
 * Describes the road assistance programme of a brand with a hotline, a list of services and an
 * accordion of terms. The brand comes from the user data, with Arvel as the fallback, and decides
 * the programme name put into the texts and the content of the accordion. The phone number does
 * not follow the brand but comes from the build configuration.
 */
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { buildConfig } from '@/services/config/buildConfig';
import { BrandCodesEnum } from '@/services/constants/brands';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { TowingPicture } from '../artwork/PagePictures';
import { DotItem } from '../information/DotItem';
import { getBrandProgramme } from '../roadAssistance/brandProgrammes';
import { HotLine } from '../roadAssistance/HotLine';
import { AssistanceAccordion } from '../roadAssistance/terms/AssistanceAccordion';

/** General information about the road assistance of the user's brand. Also for guests. */
export function ServiceRoadsideAssistanceScreen() {
  const { carService, formatString } = useLocale().translations;
  const texts = carService.roadsideAssistanceSection;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // `||` catches every case without a usable brand: for a guest or a missing CarTypeId `Number`
  // gives NaN, and 0 is falsy too. With `??` both would pass as a brand. A text such as "3"
  // becomes the number 3.
  const brand = Number(useAuth().userData?.lsData?.CarTypeId) || BrandCodesEnum.Arvel;
  const { name } = getBrandProgramme(brand);
  // Shown in this order. Each text is also the React key of its row, so the four must differ in
  // every language.
  const services = [
    texts.consultation,
    texts.callTowTruck,
    texts.callTechnicalAssistance,
    texts.saveMobility,
  ];

  // The programme name is put into the heading, the disclaimer and the prompt, so these
  // translations need a placeholder for it. Tracking the press is not awaited, so a slow analytics
  // call does not hold up the handler.
  return (
    <FullScreenBackLayout
      testID="ROADSIDE_ASSISTANCE_INFO"
      title={carService.roadsideAssistance}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap16]}
    >
      <TowingPicture />
      <Typography accessibilityRole="header" size={18} style={sharedLayoutStyles.mt8}>
        {formatString(texts.roadAssistance, name)}
      </Typography>
      <Typography fontWeight={700}>{formatString(texts.disclaimer, name)}</Typography>
      <HotLine
        phone={buildConfig.REACT_ROAD_ASSISTANCE_PHONE}
        isInText
        onPress={() => void trackAnalyticsEvent('press_RoadAssistPhone')}
      />
      {services.map((service) => (
        <DotItem key={service}>{service}</DotItem>
      ))}
      <Typography size={14} style={sharedLayoutStyles.mv8}>
        {formatString(texts.prompt, name)}
      </Typography>
      <AssistanceAccordion brand={brand} />
    </FullScreenBackLayout>
  );
}
