/*
 * Lays out the default content of the dialog: a face, a title, texts and up to two buttons. It
 * holds no state. Presses go to the parent's callbacks, which start the closing, and then to the
 * caller's own handlers where there are any.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { pressByEnter } from '@/ui/text/pressByEnter';
import { IconEnum } from '@/ui/theme/icons';

import type { ActionModalOptions } from './actionModalTypes';

interface ActionModalContentProps extends ActionModalOptions {
  /** `onConfirm` and `onCancel` close the dialog. */
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * The defaults apply only to options that are `undefined`. The remaining ones stay in `options`,
 * where the handlers below look them up at the time of the press.
 */
export function ActionModalContent({
  variant = 'success',
  isIconDisabled = false,
  isTitleDisabled = false,
  disableDefaultPaddings = false,
  onConfirm,
  onCancel,
  ...options
}: ActionModalContentProps) {
  const { title, text, textStyle, hyperText, buttonText, cancelText } = options;

  // Following the link counts as cancelling, so the dialog resolves with `ok: false`. Closing
  // begins before the caller's handler runs.
  const pressLink = () => {
    onCancel();
    options.onHyperTextPress?.();
  };
  // `onClose` runs only for the main button, not for the cancel button or the link. It is called
  // right at the press, while the sheet is still on its way out, whereas the result is reported
  // after that.
  const confirm = () => {
    onConfirm();
    options.onClose?.();
  };

  // With `??` a `customIcon` of `null` still gives the default face; `isIconDisabled` is the way
  // to have none. Any variant except `error` gets the smiling one.
  const icon = options.customIcon ?? (
    <Typography
      icon={variant === 'error' ? IconEnum.Sadface : IconEnum.Smileface}
      size={64}
      colorVariant="secondary400"
    />
  );

  // `!!` turns an empty string into `false`, since React Native throws on a bare string outside a
  // text element. The title has no such check and keeps its margins even without a text, unless
  // `isTitleDisabled` is set.
  return (
    <>
      <View style={[styles.texts, !disableDefaultPaddings && sharedLayoutStyles.paddingHorizontal]}>
        {!isIconDisabled && icon}
        {!isTitleDisabled && (
          <Typography size={20} textAlign="center" accessibilityRole="header" style={styles.title}>
            {title}
          </Typography>
        )}
        {!!text && (
          <Typography
            size={14}
            textAlign="center"
            colorVariant="SecondaryText"
            style={[sharedLayoutStyles.mb24, textStyle]}
          >
            {text}
          </Typography>
        )}
        {!!hyperText && (
          <Typography
            size={14}
            textAlign="center"
            colorVariant={options.onHyperTextPress ? 'primary300' : 'SecondaryText'}
            accessibilityRole="link"
            style={[sharedLayoutStyles.mb24, textStyle]}
            onPress={pressLink}
            {...pressByEnter(pressLink)}
          >
            {hyperText}
          </Typography>
        )}
      </View>
      {!!buttonText && <ButtonWithText text={buttonText} isLoading={options.isLoading} onPress={confirm} />}
      {!!cancelText && (
        <ButtonWithText
          text={cancelText}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          style={[sharedLayoutStyles.mt8, options.cancelButtonStyle]}
          onPress={onCancel}
        />
      )}
    </>
  );
}

/**
 * Centres the face and the texts only. The buttons are outside this view and keep their own width.
 */
const styles = StyleSheet.create({
  texts: { alignItems: 'center' },
  title: { marginTop: 32, marginBottom: 24 },
});
