import { useState } from 'react';
import { Platform, View, StyleSheet } from 'react-native';

import { UserCertificateStatusEnum } from '@/api/users/enumerations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { AppConfigKeyEnum } from '@/services/constants/appConfig';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { storage } from '@/services/storage/storage';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CertificateCarouselItem } from '../certificates/CertificateCarouselItem';
import { CertificateConvertAnimation } from '../certificates/CertificateConvertAnimation';
import { CertificateDetails } from '../certificates/CertificateDetails';
import { getBookingParams } from '../certificates/getBookingParams';
import { CopyableCode } from '../CopyableCode';
import { getCertificateASKey, useCertificatesQuery, useStartAnimationCertificateQuery } from '../queries';

const cardSize = { cardWidth: 200, cardHeight: 126 };
const mostlyVisible = { itemVisiblePercentThreshold: 80 };

export function Certificates() {
  const { certificates: texts, common } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { altBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  const category = useAppConfigQuery().data?.[AppConfigKeyEnum.CertificateServiceCategory];
  const certificates = usePagedList(useCertificatesQuery());
  const [index, setIndex] = useState(0);
  const selected = certificates.items[index];
  const isNew = useStartAnimationCertificateQuery(selected);

  // One animation is enough for all new certificates.
  const markSeen = () =>
    certificates.items
      .filter(({ status }) => status === UserCertificateStatusEnum.Await)
      .forEach(({ id }) => storage.general.set(getCertificateASKey(id), true));

  const proceed = () => {
    if (selected?.code) navigation.navigate('ScheduleService', getBookingParams(selected, category));
    else if (selected) navigation.navigate('CertificateActivation', { id: selected.id });
  };

  return (
    <FullScreenBackLayout
      testID="CERTIFICATES"
      title={texts.title}
      useScrollView
      contentContainerStyle={paddingBottom}
    >
      {isNew.isLoading ? (
        <Empty isLoading containerStyle={sharedLayoutStyles.flex} />
      ) : (
        <>
          {selected && isNew.data && !isNew.isPlaceholderData && (
            <CertificateConvertAnimation
              key={selected.id}
              {...cardSize}
              mainNominal={selected.amount ?? 0}
              onFinishAnimation={markSeen}
            />
          )}
          <QueryView
            query={certificates}
            isCompact
            loading={<Empty isLoading containerStyle={styles.place} />}
            empty={<Empty text={texts.none} containerStyle={styles.place} />}
          >
            {(items) => (
              <Carousel
                testID="CERTIFICATE_CARDS"
                data={items}
                keyExtractor={({ id }) => id}
                cardWidth={cardSize.cardWidth}
                cardSpacing={8}
                paginate
                withPagingMargin
                viewabilityConfig={mostlyVisible}
                listContentContainer={styles.cards}
                itemContainerStyle={centredSnap}
                renderItem={({ item }) => <CertificateCarouselItem {...cardSize} amount={item.amount ?? 0} />}
                onChange={setIndex}
              />
            )}
          </QueryView>
          {selected && (
            <View
              style={[
                sharedLayoutStyles.flexGrow,
                sharedLayoutStyles.paddingHorizontal,
                sharedLayoutStyles.mt16,
                sharedLayoutStyles.gap16,
              ]}
            >
              {!!selected.code && (
                <CopyableCode code={selected.code} copiedText={common.copied} style={altBackground} />
              )}
              <CertificateDetails certificate={selected} />
              <Spacer />
              <Typography size={14} textAlign="center">
                {selected.code ? texts.descriptionUse : texts.descriptionActivate}
              </Typography>
              <ButtonWithText text={selected.code ? texts.signUpTo : texts.activate} onPress={proceed} />
            </View>
          )}
        </>
      )}
    </FullScreenBackLayout>
  );
}

/** Browsers snap by CSS; phones by the carousel's interval. */
const centredSnap = Platform.select<object>({ web: { scrollSnapAlign: 'center' } });

const styles = StyleSheet.create({
  place: { height: cardSize.cardHeight },
  cards: { paddingHorizontal: (screenWidth - cardSize.cardWidth) / 2 },
});
