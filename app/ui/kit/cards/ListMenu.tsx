/*
 * Renders a scrollable list of buttons from an array of items. A tap runs the item's own handler
 * or else opens its route, so an item with neither does nothing.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import type { AppRouteName, AppRouteParams } from '@/navigation/routeParams';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

/** Routes that can be opened without parameters. */
type PlainRouteName = {
  /**
   * Keeps a route's name if its parameters may be undefined and turns it into `never` otherwise;
   * the lookup by `AppRouteName` then joins what is left into a union. A route with params `{ id:
   * string }` drops out, one with `undefined` stays.
   */
  [Name in AppRouteName]: undefined extends AppRouteParams[Name] ? Name : never;
}[AppRouteName];

export interface ListMenuItem {
  title: string;
  icon?: IconGlyph;
  /** The route that a tap opens, if there is no `onPress`. */
  path?: PlainRouteName;
  onPress?: () => void;
  /**
   * A hidden item still occupies its index, which is the key of the button, so hiding it does not
   * shift the keys of the items after it.
   */
  isHidden?: boolean;
  testID?: string;
}

export interface ListMenuProps {
  items: readonly ListMenuItem[];
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ListMenu({ items, contentContainerStyle }: ListMenuProps) {
  const navigation = useNavigation();
  const open = ({ onPress, path }: ListMenuItem) => {
    // The handler wins: with both given, `path` is ignored.
    if (onPress) onPress();
    else if (path) navigation.dispatch(CommonActions.navigate(path));
  };

  return (
    <ScrollView bounces={false} contentContainerStyle={contentContainerStyle}>
      {items.map((item, index) =>
        item.isHidden ? null : (
          <ButtonWithIcon
            key={index}
            styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
            leftIcon={item.icon}
            leftIconSize={ButtonIconSizeEnum.Medium}
            rightIcon={null}
            text={item.title}
            testID={item.testID}
            style={sharedLayoutStyles.mv8}
            onPress={() => open(item)}
          />
        ),
      )}
    </ScrollView>
  );
}
