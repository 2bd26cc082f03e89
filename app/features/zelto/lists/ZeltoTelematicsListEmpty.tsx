/*
 * Fills the place of an empty list, either with a loading state or with an icon, a text and a
 * button to add the first item.
 */
import { StyleSheet, View } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

/**
 * A caller that is still loading may pass `isLoading: true` alone. In the other cases the icon,
 * the texts and the handler are required.
 */
type ZeltoTelematicsListEmptyProps =
  | { isLoading: true }
  | {
      isLoading?: boolean;
      icon: IconGlyph;
      emptyText: string;
      buttonText: string;
      onButtonPress: () => void;
    };

export function ZeltoTelematicsListEmpty(props: ZeltoTelematicsListEmptyProps) {
  // Has to come before the destructuring: after this return TypeScript has ruled out the variant
  // without those props.
  if (props.isLoading === true) return <Empty isLoading containerStyle={sharedLayoutStyles.flex} />;

  const { icon, emptyText, buttonText, onButtonPress } = props;
  return (
    <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center]}>
      <Empty icon={icon} text={emptyText} textColorVariant="secondary500" />
      <Button accessibilityLabel={buttonText} style={styles.button} onPress={onButtonPress}>
        <ButtonText doNotFlex icon={IconEnum.Plus16} size={16} />
        <ButtonText doNotFlex size={16} fontWeight={600}>
          {buttonText}
        </ButtonText>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: layoutWidth, justifyContent: 'center', gap: 8, marginTop: 32 },
});
