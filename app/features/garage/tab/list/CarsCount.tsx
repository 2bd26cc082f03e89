import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { getLSCarsCountQueryOptions, useLSCarsCountQuery } from '@/features/cars/lsCarQueries';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { pluralize } from '@/ui/text/pluralize';
import { IconEnum } from '@/ui/theme/icons';

/** The number of all cars in the dealer system. Does not depend on the search and the loaded pages. */
export function CarsCount() {
  const { common, screenReader } = useLocale().translations;
  const client = useQueryClient();
  const { data, isFetching } = useLSCarsCountQuery();

  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.line]}>
      <Typography size={14} colorVariant="SecondaryText">
        {`${common.all} ${pluralize(data?.count ?? 0, common.carsCountForms, true)}`}
      </Typography>
      {isFetching ? (
        <ActivityIndicator size={16} colorVariant="primary400" />
      ) : (
        <StyledTouchableOpacity
          accessibilityLabel={screenReader.recountCars}
          hitSlop={UXTapZone}
          onPress={() => void client.prefetchQuery(getLSCarsCountQueryOptions(true))}
        >
          <Typography icon={IconEnum.Refresh} colorVariant="primary400" />
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { gap: 8, minHeight: 20 } });
