import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { confirmDeletion } from '@/ui/kit/overlays/confirmDeletion';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

export interface CardTitleRowProps {
  title: string;
  /** Stands in place of an empty title. */
  fallback?: ReactNode;
  /** What the buttons are about, for screen readers; the title by default. */
  subject?: string;
  onEdit: () => void;
  removeAlertTitle: string;
  removeAlertDescription: string;
  /** After the confirmation. */
  onDelete: () => unknown;
  isDeleting?: boolean;
  isDisabled?: boolean;
  /** The bin alone. */
  isDeleteDisabled?: boolean;
  deleteColorVariant?: TextColorName;
  /** Further buttons, between the two. */
  children?: ReactNode;
}

/** The first row of an entry's card: its name, a pencil and a bin. */
export function CardTitleRow({
  title,
  fallback,
  onEdit,
  removeAlertTitle,
  removeAlertDescription,
  onDelete,
  isDeleting = false,
  isDisabled = false,
  subject = title,
  isDeleteDisabled = false,
  deleteColorVariant = 'red300',
  children,
}: CardTitleRowProps) {
  const { common } = useLocale().translations;
  const askToDelete = async () => {
    if (await confirmDeletion(removeAlertTitle, removeAlertDescription)) onDelete();
  };

  return (
    <View style={styles.row}>
      <View style={sharedLayoutStyles.flex}>
        {title ? (
          <Typography accessibilityRole="header" size={20} fontWeight={600}>
            {title}
          </Typography>
        ) : (
          fallback
        )}
      </View>
      <StyledTouchableOpacity
        accessibilityLabel={`${common.edit}: ${subject}`}
        activeOpacity={0.3}
        disabled={isDisabled || isDeleting}
        hitSlop={UXTapZone}
        onPress={onEdit}
      >
        <Typography icon={IconEnum.Edit} size={24} colorVariant="primary400" />
      </StyledTouchableOpacity>
      {children}
      {isDeleting ? (
        <ActivityIndicator size={24} colorVariant="red300" />
      ) : (
        <StyledTouchableOpacity
          accessibilityLabel={`${common.delete}: ${subject}`}
          activeOpacity={0.3}
          disabled={isDisabled || isDeleteDisabled}
          hitSlop={UXTapZone}
          onPress={() => void askToDelete()}
        >
          <Typography icon={IconEnum.Trash} size={24} colorVariant={deleteColorVariant} />
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 20 } });
