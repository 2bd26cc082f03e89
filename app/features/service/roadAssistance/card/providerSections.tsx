import type { VidodCardResponse } from '@/api/users/userCarRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { NightHelpPicture } from '../../artwork/PagePictures';
import { getBrandProgramme } from '../brandProgrammes';
import { HotLine } from '../HotLine';
import { CardBox } from './CardBox';
import { RoadAssistanceActivationSection } from './RoadAssistanceActivationSection';
import { AssistanceAccordion } from '../terms/AssistanceAccordion';
import { LunaroRoadAssistanceAccordion } from '../terms/LunaroRoadAssistanceAccordion';

/** A card of the premium programme. */
export function TERRAssistanceSection({ vidodCard }: { vidodCard: VidodCardResponse }) {
  const { vin } = useRouteParams('RoadAssistance');
  const { myGarage, carService } = useLocale().translations;
  return (
    <>
      <CardBox
        title="ZIRIR ASSISTANCE"
        validUntil={vidodCard.validUntil}
        label={myGarage.vinNumber}
        value={vin}
        style={sharedLayoutStyles.mb16}
      />
      <RoadAssistanceActivationSection card={vidodCard} />
      <Typography fontWeight={700} style={sharedLayoutStyles.mb16}>
        {carService.roadsideAssistanceLunaro.disclaimer}
      </Typography>
      <HotLine phone={buildConfig.REACT_ZIRIR_PHONE} />
      <Typography size={14}>{carService.roadsideAssistanceLunaro.prompt}</Typography>
      <NightHelpPicture />
      <LunaroRoadAssistanceAccordion />
    </>
  );
}

interface RAMKAssistanceSectionProps {
  vidodCard?: VidodCardResponse | null;
  /** The card was asked for and the answer has come, be it empty. */
  isSuccess: boolean;
}

/** A card of the motor club, or the place for one. */
export function RAMKAssistanceSection({ vidodCard, isSuccess }: RAMKAssistanceSectionProps) {
  const { myGarage } = useLocale().translations;
  return (
    <>
      <CardBox
        title={
          <>
            Р
            <Typography size={28} fontWeight={700} colorVariant="red300">
              А
            </Typography>
            МК
          </>
        }
        validUntil={vidodCard?.validUntil}
        label={myGarage.cardNumber}
        value={vidodCard?.cardNumber}
      />
      <RoadAssistanceActivationSection card={vidodCard} />
      <RoadAssistanceDescriptionSection isSuccess={isSuccess} />
    </>
  );
}

function RoadAssistanceDescriptionSection({ isSuccess }: { isSuccess: boolean }) {
  const { phone, disclaimerName } = getBrandProgramme(useRouteParams('RoadAssistance').brand);
  const { myGarage, formatString } = useLocale().translations;
  return (
    <>
      <HotLine phone={phone} />
      {isSuccess ? (
        <Typography size={14}>{myGarage.vidod.text}</Typography>
      ) : (
        <Typography fontWeight={700}>{formatString(myGarage.vidod.disclaimer, disclaimerName)}</Typography>
      )}
      <AssistanceAccordion />
    </>
  );
}
