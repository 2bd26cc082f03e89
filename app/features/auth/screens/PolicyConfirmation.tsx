import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { getRequestErrorText } from '@/services/errors/requestErrorText';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { policyRequiredTypes, useAcceptPolicies, useDataPolicyQuery } from '../queries';
import { useStayInPlace } from '../useStayInPlace';
import { PolicyConfirmationListItem } from './PolicyConfirmationListItem';

/** Has the user read and accept policies: those that everybody must, or one that a feature asks for. */
export function PolicyConfirmation() {
  const { common, policy: texts, profile } = useLocale().translations;
  const { filterType, filters, screenAfterFinished, paramsAfterFinished } =
    useRouteParams('PolicyConfirmation') ?? {};
  const types = filterType ?? filters ?? policyRequiredTypes;
  const isMandatory = !filterType;

  const { isAuth } = useAuth();
  const navigation = useAppNavigation();
  const release = useStayInPlace(isMandatory);
  const showToast = useToastsDispatch();
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();

  const {
    data: policies,
    error,
    isLoading,
    refetch,
  } = useDataPolicyQuery(types, { enabled: isAuth !== false });
  const { mutate: accept, isPending: isAccepting } = useAcceptPolicies(types);
  const [ticked, setTicked] = useState<string[]>([]);
  const [shownPolicies, setShownPolicies] = useState(policies);
  if (policies !== shownPolicies) {
    // Nobody has ticked the list as it is now.
    setShownPolicies(policies);
    setTicked([]);
  }

  const leave = () => {
    // Another screen has come over this one during the wait, and would be the one to go.
    if (!navigation.isFocused()) return;
    release();
    if (screenAfterFinished) {
      navigation.dispatch(StackActions.replace(screenAfterFinished, paramsAfterFinished));
    } else {
      navigation.goBack();
    }
  };
  const acceptAll = () =>
    accept(policies?.map(({ policyId }) => policyId) ?? [], {
      onSuccess: leave,
      onError: (failure) =>
        showToast({
          actionType: 'push',
          type: ToastType.Error,
          message: getRequestErrorText(failure),
          isAutoDismissible: true,
        }),
    });

  const renderPolicies = () => {
    if (isLoading) return listStateLoader;
    if (!policies) return <Typography colorVariant="SecondaryText">{getRequestErrorText(error)}</Typography>;
    return policies.map((policy) => (
      <PolicyConfirmationListItem
        key={policy.policyId}
        policy={policy}
        isTicked={ticked.includes(policy.policyId)}
        onTick={(isTicked) =>
          setTicked((ids) =>
            ids.filter((id) => id !== policy.policyId).concat(isTicked ? policy.policyId : []),
          )
        }
      />
    ));
  };

  return (
    <FullScreenBackLayout isBackHidden={isMandatory} testID="POLICY_CONFIRMATION">
      <ScrollView contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}>
        <Typography>{texts.description}</Typography>
        {renderPolicies()}
      </ScrollView>
      <View style={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap8]}>
        {policies || isLoading ? (
          <ButtonWithText
            text={common.accept}
            isLoading={isAccepting}
            disabled={!policies || ticked.length < policies.length}
            onPress={isAccepting ? undefined : acceptAll}
          />
        ) : (
          <ButtonWithText text={common.tryAgain} onPress={() => void refetch()} />
        )}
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
