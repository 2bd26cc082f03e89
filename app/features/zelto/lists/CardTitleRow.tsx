/*
 * Renders the title line of an item: the heading, an edit button, optional extra buttons and a
 * delete button that asks for confirmation first. The row keeps no state of its own. The parent
 * performs the deletion and reports its progress through `isDeleting`, which comes back as a
 * spinner in place of the trash button.
 */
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
  /** Shown if the title is empty. */
  fallback?: ReactNode;
  /** The item's name in the labels for screen readers. Default: the title. */
  subject?: string;
  /**
   * Called straight from the press, without a confirmation.
   */
  onEdit: () => void;
  removeAlertTitle: string;
  removeAlertDescription: string;
  /** Called after the user has confirmed. */
  onDelete: () => unknown;
  /**
   * While true, editing is disabled and the delete button is gone, so a second deletion can't be
   * started from this row.
   */
  isDeleting?: boolean;
  /**
   * Disables edit and delete. The buttons in `children` don't get this flag, so the caller has to
   * disable them itself.
   */
  isDisabled?: boolean;
  /** Disables only the delete button. */
  isDeleteDisabled?: boolean;
  deleteColorVariant?: TextColorName;
  /** More buttons, between edit and delete. */
  children?: ReactNode;
}

/**
 * `subject` falls back to the title only when it is undefined. With an empty title and no
 * `subject`, the labels for screen readers end after the colon, so pass a `subject` wherever
 * `fallback` is used.
 */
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
    // The result of `onDelete` is neither awaited nor checked, so the parent has to handle a
    // failed deletion itself.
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
