import { View, StyleSheet } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { Barcode } from '@/ui/media/codes/Barcode';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { privilegeBrandNames, PrivilegesCardItem } from '../privileges/PrivilegesCardItem';
import { usePrivilegeGenerateQuery } from '../queries';

/** The first visit issues the code. */
export function PrivilegeCode() {
  const { privilegeInfo } = useRouteParams('PrivilegeCode');
  const { common, errorBoundary } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { commonBGWithShadow } = useThemedStyles();
  const storedCode = privilegeInfo.codes?.[0]?.code;
  const issued = usePrivilegeGenerateQuery(privilegeInfo.id, { enabled: !storedCode });
  const { status, failure } = useQueryState(issued);
  const code = storedCode || issued.data?.code;

  return (
    <FullScreenBackLayout
      testID="PRIVILEGE_CODE"
      renderTopBar={<HeaderWithBackButton text={privilegeBrandNames[privilegeInfo.vendor] ?? ''} />}
      useScrollView
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      <View style={[styles.card, commonBGWithShadow]}>
        <PrivilegesCardItem item={privilegeInfo} isDetail />
        <View style={styles.information}>
          {!!privilegeInfo.description && (
            <Typography colorVariant="black" style={sharedLayoutStyles.mb8}>
              {privilegeInfo.description}
            </Typography>
          )}
          <Typography colorVariant="black">{common.showBarcode}</Typography>
          {code ? (
            <Barcode
              value={code}
              width={layoutWidth - 32}
              height={80}
              color={COLORS.secondary700}
              background={COLORS.secondary100}
            />
          ) : (
            status === 'loading' && <ActivityIndicator size={24} colorVariant="primary400" />
          )}
        </View>
      </View>
      {!code && status !== 'loading' && (
        <LoadFailure
          isCompact
          failure={failure}
          text={status === 'ready' ? errorBoundary.title : undefined}
          onRetry={status === 'offline' ? undefined : () => void issued.refetch()}
        />
      )}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  information: {
    gap: 16,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: COLORS.secondary100,
  },
});
