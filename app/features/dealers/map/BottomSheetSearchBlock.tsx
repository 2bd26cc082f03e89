/*
 * Draws a search field that gives up part of its width to a cancel button while the sheet is
 * raised. Focus expands the sheet through `useSnapSheet`, and `useIsSheetRaised` then sets the
 * margin of the field and enables the button. The text stays with the parent, which passes
 * `value`; cancelling does not call `clearValue`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { SearchInput, type SearchInputProps } from '@/ui/kit/forms/SearchInput';
import { useIsSheetRaised, useSnapSheet } from '@/ui/kit/sheets/useSnapSheet';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface BottomSheetSearchBlockProps extends Omit<
  SearchInputProps,
  'onButtonPress' | 'doNotShowClearButton'
> {
  /** Without it, the field has no clear button. */
  clearValue?: () => void;
}

/** The search field at the top of a sheet. The focus expands the sheet, and a "Cancel" button appears. */
export function BottomSheetSearchBlock({ clearValue, onFocus, ...inputProps }: BottomSheetSearchBlockProps) {
  const { common } = useLocale().translations;
  const { commonBackground } = useThemedStyles();
  const { collapse, expand } = useSnapSheet();
  const isRaised = useIsSheetRaised();
  // Measured in `onLayout`, because the width of the label depends on the translation. A button 60
  // wide makes the raised margin 60 + `layoutPadding`.
  const [cancelWidth, setCancelWidth] = useState(0);

  const cancel = () => {
    collapse();
    Keyboard.dismiss();
  };

  return (
    <View style={styles.row}>
      <Animated.View
        style={[
          styles.field,
          commonBackground,
          widthTransition,
          { marginRight: isRaised ? cancelWidth + layoutPadding : 0 },
        ]}
      >
        <SearchInput
          placeholder={common.search}
          {...inputProps}
          doNotShowClearButton={!clearValue}
          onButtonPress={inputProps.value ? clearValue : undefined}
          onFocus={() => {
            // The caller's `onFocus` is taken out of `inputProps` and called here, because this
            // handler would otherwise replace it.
            expand();
            onFocus?.();
          }}
        />
      </Animated.View>
      <StyledTouchableOpacity
        aria-hidden={!isRaised}
        disabled={!isRaised}
        hitSlop={UXTapZone}
        style={styles.cancel}
        onLayout={({ nativeEvent }) => setCancelWidth(nativeEvent.layout.width)}
        onPress={cancel}
      >
        <Typography colorVariant="primary400">{common.cancel}</Typography>
      </StyledTouchableOpacity>
    </View>
  );
}

const widthTransition = {
  transitionProperty: 'marginRight',
  transitionDelay: 200,
  transitionDuration: 250,
} satisfies CSSTransitionProperties;

/**
 * The button is out of the flow, at the right edge behind the field. `zIndex` keeps the full-width
 * field above it, although the button is rendered later.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginHorizontal: layoutPadding },
  field: { zIndex: 1 },
  cancel: { position: 'absolute', right: 0 },
});
