import type { VidodCardResponse } from '@/api/users/userCarRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import type { QueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { NightHelpPicture } from '../../artwork/PagePictures';
import { Waiting } from '../../information/Waiting';
import { getBrandProgramme } from '../brandProgrammes';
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
      <Typography size={14}>{carService.roadsideAssistanceLunaro.prompt}</Typography>
      <NightHelpPicture />
      <LunaroRoadAssistanceAccordion />
    </>
  );
}

interface RAMKAssistanceSectionProps {
  vidodCard?: VidodCardResponse | null;
  /** Until it is "ready", it is unknown if there is a card, so none can be ordered. */
  state: QueryState;
}

/** A card of the motor club, or an empty card. */
export function RAMKAssistanceSection({ vidodCard, state }: RAMKAssistanceSectionProps) {
  const { myGarage } = useLocale().translations;
  return (
    <>
      {state.status === 'ready' ? (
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
        </>
      ) : (
        <Waiting state={state} isCompact />
      )}
      <RoadAssistanceDescriptionSection isSuccess={vidodCard !== undefined} />
    </>
  );
}

function RoadAssistanceDescriptionSection({ isSuccess }: { isSuccess: boolean }) {
  const { disclaimerName } = getBrandProgramme(useRouteParams('RoadAssistance').brand);
  const { myGarage, formatString } = useLocale().translations;
  return (
    <>
      {isSuccess ? (
        <Typography size={14}>{myGarage.vidod.text}</Typography>
      ) : (
        <Typography fontWeight={700}>{formatString(myGarage.vidod.disclaimer, disclaimerName)}</Typography>
      )}
      <AssistanceAccordion />
    </>
  );
}
