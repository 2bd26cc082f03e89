/*
 * Renders a search field with a button at its end; the caller holds the text and decides what the
 * button does. It works either as an editable input or, with `onPress`, as one large button: a
 * transparent touchable then covers the input, which is hidden from screen readers and the tab
 * order so that it is not announced twice. The end button is rendered after this cover, so it
 * stays on top and keeps its own action.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useEffectsStyles } from '@/ui/theme/useEffectsStyles';

import { keepFocusProps } from './focus/keepFocus';
import { Input, type TextInputProps } from './Input';

/** The width of the button, in which there is no text. */
const BUTTON_SPACE = 48;

export interface SearchInputProps extends Omit<TextInputProps, 'testID' | 'onPress'> {
  /**
   * Replaces the icon with a spinner and disables the end button, but the text can still be
   * edited.
   */
  isLoading?: boolean;
  /** Makes the whole field a button, for example to open a search screen, unless it is `editable`. */
  onPress?: () => void;
  /** Called with the current text. The caller decides what the button does, also clearing. */
  onButtonPress?: (value: TextInputProps['value']) => void;
  /**
   * Keeps the search icon and its label even when there is text.
   */
  doNotShowClearButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function SearchInput({
  value,
  editable,
  isDisabled = false,
  isLoading = false,
  doNotShowClearButton = false,
  onPress,
  onButtonPress,
  containerStyle,
  style,
  ...inputProps
}: SearchInputProps) {
  const { translations } = useLocale();
  const { activeEffectColor, secondary500, SecondaryText } = useAppTheme();
  const { commonBC, commonTextColor } = useEffectsStyles();

  // The placeholder is also the default screen reader label. It is passed again after
  // `inputProps`, so that an undefined one from the caller does not replace the translated
  // default.
  const { placeholder = translations.shop.search } = inputProps;
  // Changes only the icon and label of the button: a press calls `onButtonPress` with the current
  // text in both cases.
  const clears = Boolean(value) && !doNotShowClearButton;
  const iconColor = activeEffectColor ?? secondary500;
  // An omitted `editable` counts as false here, so `onPress` alone is enough to make the field a
  // button.
  const isButton = Boolean(onPress) && !editable;
  // Here only an explicit false disables, unlike in `isButton`, so the end button can work on top
  // of the large one. Without `onButtonPress` it is just a sign, and touches on it reach what lies
  // below.
  const isButtonDisabled = isLoading || isDisabled || editable === false || !onButtonPress;

  return (
    <View style={[sharedLayoutStyles.rowCenter, containerStyle]}>
      <Input
        accessibilityLabel={placeholder}
        autoCapitalize="sentences"
        placeholderTextColor={activeEffectColor ?? SecondaryText}
        returnKeyType="search"
        endSpace={BUTTON_SPACE}
        {...inputProps}
        {...(isButton && ({ 'aria-hidden': true, tabIndex: -1 } as const))}
        testID="SEARCH_INPUT"
        placeholder={placeholder}
        value={value}
        editable={!isDisabled && !isButton && editable !== false}
        isDisabled={isDisabled}
        style={[styles.field, style, commonBC as TextStyle, commonTextColor]}
      />
      {isButton && (
        <StyledTouchableOpacity
          accessibilityLabel={value || placeholder}
          style={StyleSheet.absoluteFill}
          onPress={onPress}
        />
      )}
      <StyledTouchableOpacity
        {...keepFocusProps}
        testID="SEARCH_BUTTON"
        accessibilityLabel={clears ? translations.screenReader.clear : translations.common.search}
        activeOpacity={0.3}
        hitSlop={UXTapZone}
        disabled={isButtonDisabled}
        // A disabled button lets touches through to the field below it.
        style={[styles.button, isButtonDisabled && styles.sign]}
        onPress={() => onButtonPress?.(value)}
      >
        {isLoading ? (
          <ActivityIndicator size={24} color={iconColor} />
        ) : (
          <Typography icon={clears ? IconEnum.Cross : IconEnum.Search} size={24} color={iconColor} />
        )}
      </StyledTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    // By default an input in the browser is at least 20 characters wide.
    minWidth: 0,
    height: 56,
    paddingVertical: 0,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 20,
    fontSize: 16,
  },
  button: { position: 'absolute', right: 16 },
  sign: { pointerEvents: 'none' },
});
