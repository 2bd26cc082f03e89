import { ScrollView } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { IconEnum } from '@/ui/theme/icons';

/** Scrollable, as the profile header leaves little space on a small phone. */
export function ProfileNotice({ title, hasGlyph = true }: { title: string; hasGlyph?: boolean }) {
  return (
    <ScrollView contentContainerStyle={sharedLayoutStyles.flexGrow}>
      <ListStateEmpty icon={hasGlyph ? IconEnum.Sadface : undefined} title={title} />
    </ScrollView>
  );
}
