import { dial } from '@/navigation/openLink';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';

import { CarConciergeListItem } from '../concierge/CarConciergeListItem';
import { useCarConciergeContentQuery } from '../concierge/queries';

export function CarConcierge() {
  const { carConcierge: texts, common } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const content = useCarConciergeContentQuery();

  return (
    <FullScreenBackLayout
      renderTopBar={<HeaderWithBackButton text={texts.title} />}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap16]}
    >
      <QueryView
        query={content}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
        empty={<Empty text={common.nothingFound} containerStyle={sharedLayoutStyles.flex} />}
        failureText={common.nothingFound}
      >
        {({ list, phone }) => (
          <>
            <Typography accessibilityRole="header" size={20} fontWeight={600}>
              {texts.howItWorks}
            </Typography>
            {list.map((step, index) => (
              <CarConciergeListItem key={`${index} ${step.title}`} item={step} num={index + 1} />
            ))}
            <Typography size={14} colorVariant={TextColorEnum.Secondary}>
              {texts.hint}
            </Typography>
            <Spacer />
            <ButtonWithIcon
              leftIcon={IconEnum.Phone}
              simpleLeftIcon
              text={texts.call}
              doNotFlexText
              rightIcon={null}
              style={sharedLayoutStyles.justifyCenter}
              onPress={() => dial(phone || buildConfig.REACT_CONCIERGE_PHONE)}
            />
          </>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}
