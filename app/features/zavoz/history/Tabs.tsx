/*
 * Renders a row of equally wide buttons that act as tabs. The component keeps no selection: the
 * parent passes `activeValue`, receives the pressed value through `onChangeTab` and must pass it
 * back for the highlight to move.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Row } from '@/ui/kit/cards/Row';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

interface TabsProps<Value> {
  data: readonly { value: Value; label: string }[];
  activeValue: Value;
  onChangeTab: (value: Value) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Values are compared with `===`, so objects must keep their identity between renders. Labels
 * serve as keys and must be unique within `data`.
 */
export function Tabs<Value>({ data, activeValue, onChangeTab, containerStyle }: TabsProps<Value>) {
  return (
    <Row role="tablist" style={[sharedLayoutStyles.gap8, containerStyle]}>
      {data.map(({ value, label }) => (
        <ButtonWithText
          key={label}
          accessibilityRole="tab"
          aria-selected={value === activeValue}
          text={label}
          styleVariant={value === activeValue ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.Black}
          style={styles.tab}
          onPress={() => onChangeTab(value)}
        />
      ))}
    </Row>
  );
}

/**
 * `flex: 1` shares the width equally; the automatic height lets a label that wraps make its button
 * taller.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, height: 'auto', minHeight: 0, paddingVertical: 12, paddingHorizontal: 4 },
});
