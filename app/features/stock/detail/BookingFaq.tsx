import { toPhoneLink, tryToOpenLink } from '@/navigation/openLink';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { Typography } from '@/ui/kit/basics/Typography';
import { PressableRun } from '@/ui/text/PressableRun';

import { DetailSection } from './detailSections';

const { REACT_SALES_PHONE: phone, REACT_SALES_EMAIL: email } = buildConfig;

/** In the same order as `faqDescription`. If an answer has two texts, the contact is between them. */
const questions = [
  ['howBookCar'],
  ['howManyCarsCanBook'],
  ['howChangeOrderOrCancel'],
  ['bookingConfirmation', phone, toPhoneLink(phone)],
  ['whatDocsRequiredToBook'],
  ['howPayForTheBooking'],
  ['whatCardsAreAcceptedForPayment'],
  ['howGetRefundInCase', email, `mailto:${email}`],
  ['canITransferAnotherPerson'],
] as const;

export function BookingFaq() {
  const { faq, faqDescription } = useLocale().translations.carStock;
  return (
    <DetailSection title={faq.title}>
      {questions.map(([question, contact, link], index) => {
        const [textBefore, textAfter] = [faqDescription[index]].flat();
        return (
          <Accordion key={question} label={faq[question]}>
            <Typography size={14} colorVariant="SecondaryText">
              {textBefore}
              {!!link && (
                <>
                  {' '}
                  <PressableRun onPress={() => void tryToOpenLink(link)}>{contact}</PressableRun>
                </>
              )}
              {textAfter}
            </Typography>
          </Accordion>
        );
      })}
    </DetailSection>
  );
}
