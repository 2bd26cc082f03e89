import type { ContentBlock } from '@/ui/content/contentBlock';
import { RenderComponent } from '@/ui/content/RenderComponent';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';

import { moderationRules } from '../legalTexts/moderationRules';
import { userAgreement } from '../legalTexts/userAgreement';

type LegalTextProps = { title: string; blocks: ContentBlock[] };

function LegalText({ title, blocks }: LegalTextProps) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <FullScreenBackLayout renderTopBar={<ModalTopBar title={title} />}>
      <FlatList
        data={blocks}
        renderItem={({ item }) => <RenderComponent {...item} />}
        contentContainerStyle={[sharedLayoutStyles.gap16, sharedLayoutStyles.pt16, paddingBottom]}
      />
    </FullScreenBackLayout>
  );
}

export const PostRulesModal = () => <LegalText {...moderationRules} />;
export const Conditions = () => <LegalText {...userAgreement} />;
