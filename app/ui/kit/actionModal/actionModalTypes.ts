import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface ActionModalResult {
  /** The main button closed the dialog. */
  ok: boolean;
  /** What custom content has chosen. */
  type?: string;
}

export interface ActionModalRenderProps {
  /** Ends the request with a choice. */
  handleModalHide: (type?: string) => void;
  /** Closes without one. */
  handleClose: () => void;
  isVisible: SharedValue<boolean>;
}

export interface ActionModalOptions {
  /** Picks the face at the top. */
  variant?: 'success' | 'error';
  /** Takes the place of the face. */
  customIcon?: ReactElement | null;
  /** No face, and no haptic either. */
  isIconDisabled?: boolean;
  title?: string;
  /** Without it the line of the title is there even when empty. */
  isTitleDisabled?: boolean;
  text?: string;
  /** Of the text and the link under it. */
  textStyle?: StyleProp<TextStyle>;
  hyperText?: string;
  onHyperTextPress?: () => void;
  buttonText?: string;
  isLoading?: boolean;
  /** The main button was pressed; the dialog is closing. */
  onClose?: () => void;
  cancelText?: string;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  /** The dialog is gone; called once. */
  onResolve?: (result: ActionModalResult) => void;
  /** Custom content in place of all the above. */
  render?: (props: ActionModalRenderProps) => ReactNode;
  /** False for custom content that is no sheet but presents itself. */
  isModal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  disableDefaultPaddings?: boolean;
  disableKeyboardAwareScrollView?: boolean;
  disableHapticFeedback?: boolean;
  /** For the lock and the error screen alone: every other dialog waits until the app is unlocked. */
  isAboveLock?: boolean;
}

export type ShowActionModal = (options: ActionModalOptions) => Promise<ActionModalResult>;
