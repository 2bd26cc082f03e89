import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface ActionModalResult {
  /** True if the main button closed the dialog. */
  ok: boolean;
  /** The user's choice in custom content. */
  type?: string;
}

export interface ActionModalRenderProps {
  /** Closes the dialog with a choice. */
  handleModalHide: (type?: string) => void;
  /** Closes the dialog without a choice. */
  handleClose: () => void;
  isVisible: SharedValue<boolean>;
}

export interface ActionModalOptions {
  /** Selects the face at the top. */
  variant?: 'success' | 'error';
  /** Shown instead of the face. */
  customIcon?: ReactElement | null;
  /** Shows no face, and disables the haptic feedback. */
  isIconDisabled?: boolean;
  title?: string;
  /** Removes the line of the title, which is otherwise rendered even when empty. */
  isTitleDisabled?: boolean;
  text?: string;
  /** The style of the text and of the link below it. */
  textStyle?: StyleProp<TextStyle>;
  hyperText?: string;
  onHyperTextPress?: () => void;
  buttonText?: string;
  isLoading?: boolean;
  /** Called when the main button was tapped and the dialog starts to close. */
  onClose?: () => void;
  cancelText?: string;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  /** Called once, when the dialog is closed. */
  onResolve?: (result: ActionModalResult) => void;
  /** Custom content, which replaces everything above. */
  render?: (props: ActionModalRenderProps) => ReactNode;
  /** False for custom content that is not shown in a sheet but renders its own overlay. */
  isModal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  disableDefaultPaddings?: boolean;
  disableKeyboardAwareScrollView?: boolean;
  disableHapticFeedback?: boolean;
  /** Only for the lock and the error screen. All other dialogs wait until the app is unlocked. */
  isAboveLock?: boolean;
}

export type ShowActionModal = (options: ActionModalOptions) => Promise<ActionModalResult>;
