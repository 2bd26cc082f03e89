import { ScrollView, StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { MAX_REPORT_PHOTOS, type ReportPhotos } from './useReportPhotos';

const TELEMATICS_REPORT_IMAGE_SIZE = 100;
const GAP = 16;

const snapping = getStripSnapping(TELEMATICS_REPORT_IMAGE_SIZE + GAP);

export function ZeltoTelematicsReportFilesMap({
  photos,
  isDisabled,
}: {
  photos: ReportPhotos;
  isDisabled: boolean;
}) {
  const { appSurvey, formatString, system } = useLocale().translations;
  const { primary400BC } = useThemedStyles();

  return (
    <View>
      <StyledTouchableOpacity
        accessibilityLabel={appSurvey.reportProblem.attach}
        activeOpacity={0.7}
        disabled={isDisabled}
        style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16, sharedLayoutStyles.mt8]}
        onPress={photos.add}
      >
        <View style={[sharedLayoutStyles.center, styles.plus, primary400BC]}>
          <Typography icon={IconEnum.Plus16} size={24} colorVariant="primary400" />
        </View>
        <Typography size={14} style={styles.hint}>
          {appSurvey.reportProblem.attach}
        </Typography>
      </StyledTouchableOpacity>
      {photos.isOverLimit && (
        <ErrorMessage
          message={formatString(system.validation.limitFiles, MAX_REPORT_PHOTOS)}
          size={14}
          style={sharedLayoutStyles.mt16}
        />
      )}
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        {...snapping.listProps}
        style={[snapping.listProps.style, sharedLayoutStyles.forceFullWidth, styles.strip]}
        contentContainerStyle={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap16]}
      >
        {photos.files.map(({ id, uri }) => (
          <ZeltoTelematicsReportFilesItem
            key={id}
            uri={uri}
            isDisabled={isDisabled}
            onRemove={() => photos.remove(id)}
          />
        ))}
      </ScrollView>
      {photos.uploading > 0 && <Empty isLoading />}
    </View>
  );
}

interface ItemProps {
  uri: string;
  isDisabled: boolean;
  onRemove: () => void;
}

function ZeltoTelematicsReportFilesItem({ uri, isDisabled, onRemove }: ItemProps) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();

  return (
    <View testID="ZELTO_REPORT.PHOTO" style={[styles.tile, altBackground, snapping.cardStyle]}>
      <ResizableImage file={uri} contentFit="cover" style={styles.picture} />
      <IconButton
        accessibilityLabel={common.delete}
        icon={IconEnum.Trash}
        sizeVariant={ButtonIconSizeEnum.Small}
        styleVariant={ButtonStyleVariantEnum.Black}
        disabled={isDisabled}
        style={styles.bin}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  plus: { width: 50, height: 50, borderWidth: 1, borderRadius: 10 },
  hint: { width: '60%' },
  strip: { marginTop: 16, marginBottom: 24 },
  tile: {
    width: TELEMATICS_REPORT_IMAGE_SIZE,
    height: TELEMATICS_REPORT_IMAGE_SIZE,
    padding: 10,
    borderRadius: 10,
  },
  picture: { flex: 1, borderRadius: 5 },
  bin: { position: 'absolute', top: 0, right: 0, borderRadius: 10 },
});
