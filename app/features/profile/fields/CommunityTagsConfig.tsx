/*
 * Shows the available topics as chips and keeps the chosen ones in a form field. The list comes
 * from a query, the selection from the form, and a press writes a new selection object that makes
 * the chips render again.
 */
import { useController } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useCommunityTagsQuery } from '@/features/community/postQueries';
import { Badge } from '@/ui/kit/cards/Badge';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { ChosenTags } from './communityValues';

interface CommunityTagsConfigProps {
  /** Form field name; its value is a `ChosenTags`. */
  name: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Topics of interest. Keeps chosen tags that the backend no longer lists. */
export function CommunityTagsConfig({ name, containerStyle }: CommunityTagsConfigProps) {
  const { secondary700 } = useAppTheme();
  const query = useCommunityTagsQuery();
  const { field } = useController({ name });
  // A field without a value counts as no tags chosen.
  const chosen = (field.value ?? {}) as ChosenTags;

  // Builds a new object and leaves the form's current value untouched. Unselecting removes the key
  // and does not set it to false, because a chip is active when its key exists. From `{ a: true
  // }`, pressing b gives `{ a: true, b: true }`, and pressing a then leaves `{ b: true }`.
  const toggle = (id: string) => {
    const { [id]: wasChosen, ...others } = chosen;
    field.onChange(wasChosen ? others : { ...others, [id]: true });
  };

  return (
    <QueryView isCompact query={query} loading={<Empty isLoading />}>
      {(tags) => (
        <View style={[styles.chips, containerStyle]}>
          {tags.map((tag) => (
            <Badge
              key={tag.id}
              isActive={tag.id in chosen}
              activeBackground={secondary700}
              onPress={() => toggle(tag.id)}
            >
              {tag.name}
            </Badge>
          ))}
        </View>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 } });
