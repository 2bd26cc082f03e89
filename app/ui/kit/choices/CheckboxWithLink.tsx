import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { PressableRun } from '@/ui/text/PressableRun';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { CheckboxWithLabel } from './CheckboxWithLabel';

export interface CheckboxWithLinkProps {
  isChecked?: boolean;
  onPress: (isChecked: boolean) => void;
  /** The text before the link. */
  text: string;
  link: string;
  linkColorVariant?: TextColorName;
  onLinkPress: () => void;
  size?: TextSize;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A consent with a link to its document. A tap on the text checks the box, but the text is not a child of the
 * checkbox: screen readers treat a checkbox as one element and would not find a link inside.
 */
export function CheckboxWithLink({
  isChecked = false,
  onPress,
  text,
  link,
  linkColorVariant,
  onLinkPress,
  size,
  testID,
  style,
}: CheckboxWithLinkProps) {
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.row, style]}>
      <CheckboxWithLabel
        accessibilityLabel={`${text}${link}`.replace(/\s+/g, ' ')}
        isChecked={isChecked}
        testID={testID}
        onPress={onPress}
      />
      <Typography size={size} style={sharedLayoutStyles.flex} onPress={() => onPress(!isChecked)}>
        {text}
        <PressableRun colorVariant={linkColorVariant} onPress={onLinkPress}>
          {link}
        </PressableRun>
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: 12 } });
