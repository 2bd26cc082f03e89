/*
 * Shows how the kit presents requests that fail or wait. One function that always rejects feeds
 * both a query, drawn whole and compact, and a form whose failure becomes an error message under
 * the button. A bare failure block and two notices need no request at all.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { wait } from '@/services/utils/wait';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { InfoBlock } from '@/ui/kit/cards/InfoBlock';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';

/**
 * Declared to return a string although it never does, so that the query has a data type and its
 * render function can take a text. The wait leaves the loading state visible before the error.
 */
async function refuse(): Promise<string> {
  await wait(800);
  throw new Error('Refused for the gallery');
}

export function RequestsSection() {
  // Both views below read this one query, so they change together and a single request serves
  // them. TanStack Query would by default retry three times with growing pauses; turning that off
  // shows the failure after the first attempt.
  const query = useQuery({ queryKey: ['gallery', 'refused'], queryFn: refuse, retry: false });
  // The form registers no fields. It exists to carry a root error, which belongs to no single
  // field, from setError to RootErrorMessage through control.
  const { control, setError } = useForm();
  const [requestCount, setRequestCount] = useState(0);
  const { send, isSending } = useSend(
    () => {
      // Counted before the request starts, so the title shows attempts; counting after refuse()
      // would never happen, as it always rejects.
      setRequestCount((count) => count + 1);
      return refuse();
    },
    { onFailure: () => setError('root', { message: 'Выберите хотя бы одну опцию' }) },
  );

  return (
    <>
      <GallerySample title="A failed query: whole, compact">
        {[false, true].map((isCompact) => (
          <QueryView
            key={String(isCompact)}
            query={query}
            loading={<ActivityIndicator colorVariant="primary400" style={sharedLayoutStyles.mv32} />}
            isCompact={isCompact}
          >
            {(text) => <Typography>{text}</Typography>}
          </QueryView>
        ))}
      </GallerySample>
      <GallerySample title="Waiting for the network">
        <LoadFailure isCompact />
      </GallerySample>
      <GallerySample title={`A refused form, sent ${requestCount} times`} style={sharedLayoutStyles.gap8}>
        <ButtonWithText text="Отправить" isLoading={isSending} onPress={() => void send()} />
        <RootErrorMessage control={control} />
      </GallerySample>
      <GallerySample title="Notices" style={sharedLayoutStyles.gap8}>
        <InfoBlock text="Заявка принята, менеджер свяжется с вами" />
        <InfoBlock
          icon={IconEnum.Info}
          iconColorVariant="white"
          contentColorVariant="white"
          backgroundVariant="primary400BG"
          text="При запуске двигателя выделяются выхлопные газы. Не прогревайте автомобиль в закрытом помещении."
        />
      </GallerySample>
    </>
  );
}
