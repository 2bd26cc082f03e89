import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserDataPolicyResponse } from '@/api/users/PersonalDataPolicyApi';
import { layoutPadding, layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { HtmlContent } from '@/ui/content/HtmlContent';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { usePolicyQuery } from '../queries';

interface PolicyConfirmationListItemProps {
  policy: UserDataPolicyResponse;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

export function PolicyConfirmationListItem({ policy, isTicked, onTick }: PolicyConfirmationListItemProps) {
  const { bonuses, common, policy: texts } = useLocale().translations;
  const { surface } = useThemedStyles();
  const [isUnfolded, setIsUnfolded] = useState(false);
  // This version may not know the type.
  const name = (texts.type as Record<string, string>)[policy.type] ?? '';

  return (
    <View style={[styles.card, surface]}>
      <Checkbox value={isTicked} onChange={onTick} isGroup doNotWrapChildrenWithText>
        <Typography fontWeight={700} style={styles.name}>
          {name}
        </Typography>
      </Checkbox>
      <ButtonWithIcon
        text={isUnfolded ? common.hide : bonuses.readRules}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        rightIcon={isUnfolded ? IconEnum.ChevronUp : IconEnum.ChevronDown}
        aria-expanded={isUnfolded}
        onPress={() => setIsUnfolded(!isUnfolded)}
      />
      {isUnfolded && <PolicyRenderHTML policyId={policy.policyId} />}
    </View>
  );
}

function PolicyRenderHTML({ policyId }: { policyId: string }) {
  return (
    <QueryView
      query={usePolicyQuery(policyId)}
      loading={<ActivityIndicator size={24} colorVariant="secondary500" />}
      isCompact
    >
      {(policy) => <HtmlContent html={policy.data} contentWidth={layoutWidth - 2 * layoutPadding} />}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  card: { padding: layoutPadding, gap: 12 },
  name: { flexShrink: 1, marginLeft: 12 },
});
