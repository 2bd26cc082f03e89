import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText, getGeneralFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';

import { isConsentMandatory } from '../isConsentMandatory';
import { policyRequiredTypes, useAcceptPolicies, useDataPolicyQuery } from '../queries';
import { usePreventClosing } from '../usePreventClosing';
import { PolicyConfirmationListItem } from './PolicyConfirmationListItem';

/** For the policies that all users must accept, or for an optional one that a feature needs. */
export function PolicyConfirmation() {
  const { common, policy: texts, profile } = useLocale().translations;
  const params = useRouteParams('PolicyConfirmation');
  const { filterType, filters, screenAfterFinished, paramsAfterFinished } = params ?? {};
  const types = filterType ?? filters ?? policyRequiredTypes;
  const isMandatory = isConsentMandatory(params);

  const { isAuth } = useAuth();
  const navigation = useAppNavigation();
  const release = usePreventClosing(isMandatory);
  const { whenFocused } = useSafeNavigation();
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();

  const policiesQuery = useDataPolicyQuery(types, { enabled: isAuth !== false });
  const policies = policiesQuery.data;
  const [ticked, setTicked] = useState<string[]>([]);
  const [shownPolicies, setShownPolicies] = useState(policies);
  if (policies !== shownPolicies) {
    // The list has changed: the user must tick the new one.
    setShownPolicies(policies);
    setTicked([]);
  }

  const leave = () => {
    release();
    if (screenAfterFinished) {
      navigation.dispatch(StackActions.replace(screenAfterFinished, paramsAfterFinished));
    } else {
      navigation.goBack();
    }
  };
  const { send: accept, isSending: isAccepting } = useSend(useAcceptPolicies(types).mutateAsync, {
    onSuccess: () => whenFocused(leave),
    failureText: (failure) => getFailureText(failure, getGeneralFailureText()),
  });
  const tick = (policyId: string, isTicked: boolean) =>
    setTicked((ids) => ids.filter((id) => id !== policyId).concat(isTicked ? policyId : []));

  return (
    <FullScreenBackLayout isBackHidden={isMandatory} testID="POLICY_CONFIRMATION">
      <ScrollView contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}>
        <Typography>{texts.description}</Typography>
        <QueryView query={policiesQuery} loading={listStateLoader}>
          {(list) =>
            list.map((policy) => (
              <PolicyConfirmationListItem
                key={policy.policyId}
                policy={policy}
                isTicked={ticked.includes(policy.policyId)}
                onTick={(isTicked) => tick(policy.policyId, isTicked)}
              />
            ))
          }
        </QueryView>
      </ScrollView>
      <View style={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap8]}>
        <ButtonWithText
          text={common.accept}
          isLoading={isAccepting}
          disabled={!policies || ticked.length < policies.length}
          onPress={() => void accept(policies?.map(({ policyId }) => policyId) ?? [])}
        />
        {isMandatory ? (
          <ButtonWithText
            text={profile.exit}
            styleVariant={ButtonStyleVariantEnum.Red}
            onPress={() => navigation.navigate('Logout')}
          />
        ) : (
          <ButtonWithText
            text={common.back}
            styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
            onPress={() => navigation.goBack()}
          />
        )}
      </View>
    </FullScreenBackLayout>
  );
}
