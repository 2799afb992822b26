/*
 * Searches for workspaces at the domain of a work address, and asks for a code first if that
 * address is not confirmed. On mount the page either starts the search or sends a code, and the
 * code form later calls the same `look`. The result does not come back from that call but through
 * Korund, where a change of the stored search triggers `goOn`. That leads to the list of
 * workspaces if any can be joined and to the remaining questions if not. Skipping leads to those
 * questions as well.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';
import {PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';
import {ValidateCodeForm} from '@/components/account/ValidateCodeForm';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearGetAccessiblePoliciesErrors, getAccessiblePolicies} from '@/libs/actions/Policy/openWorkspace';
import {requestValidateCodeAction, resetValidateActionCodeSent} from '@/libs/actions/User';
import {requestContactMethodValidateCode} from '@/libs/actions/User/profile/contactMethods';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {LoginList} from '@/types';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';
import {getRouteOfQuestions, type OnboardingStepProps} from './onwards';

/** The address by which colleagues are found: the one that somebody signed up with, or the one at work that they have added. */
export function findWorkLogin(loginList: LoginList | undefined, ownLogin = '') {
    // The domain is lowered before the lookup because a Set compares strings exactly, and
    // addresses may be typed in capitals.
    const isPublic = (login: string) => PUBLIC_DOMAINS_SET.has(Str.extractEmailDomain(login).toLowerCase());
    // An own login at a company is taken as it is, without a look at the list. If it belongs to a
    // public domain, the first login in the list with another kind of domain replaces it, and if
    // there is none, the own login stays.
    const login = isPublic(ownLogin) ? (Object.keys(loginList ?? {}).find((other) => !isPublic(other)) ?? ownLogin) : ownLogin;
    // A login that is missing from the list has no validation date and so counts as unconfirmed.
    return {login, domain: Str.extractEmailDomain(login), isConfirmed: !!loginList?.[login]?.validatedDate};
}

/** Shows who has a workspace at the same company, once it is sure that one belongs there. */
export function OnboardingPrivateDomain({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [search] = useKorund(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES);
    const [joinable] = useKorund(KORUNDKEYS.JOINABLE_POLICIES);
    const {login, domain, isConfirmed} = findWorkLogin(loginList, session?.email);
    // Set by `look` alone, so that a result left in the store by an earlier visit does not lead
    // away from the page. As a ref it changes without a render.
    const isSearching = useRef(false);
    const backTo = route.params?.backTo;

    // Called without a code when the address is confirmed already, and with one from the form.
    const look = (validateCode?: string) => {
        isSearching.current = true;
        getAccessiblePolicies(validateCode);
    };
    // The login of the session and an added one get their codes through different actions. `begin`
    // makes the same distinction when it asks whether a code was sent.
    const sendCode = () => (login === session?.email ? requestValidateCodeAction() : requestContactMethodValidateCode(login));
    const begin = useEffectEvent(() => {
        // A phone may end the app while somebody is in their mail. The code that they come back with counts.
        const isCodeSent = login === session?.email ? Korund.get(KORUNDKEYS.VALIDATE_ACTION_CODE)?.validateCodeSent : loginList?.[login]?.validateCodeSent;
        // There are three cases: a confirmed address starts the search, an unconfirmed one without
        // a code gets one, and an unconfirmed one with a code sent does nothing, so the form just
        // waits for it.
        if (isConfirmed) {
            look();
        } else if (!isCodeSent) {
            sendCode();
        }
    });
    useEffect(() => {
        // Has to come before `begin`. An old error would show a confirmed address the code form
        // instead of the spinner, and it would keep `goOn` from leaving.
        clearGetAccessiblePoliciesErrors();
        begin();
        // Returned as the cleanup, so the mark for a sent code is reset when the page unmounts,
        // not when it mounts. An app that is killed runs no cleanup.
        return resetValidateActionCodeSent;
    }, []);

    const goOn = useEffectEvent(() => {
        // `loading` has to be exactly false, because undefined means that no search has reported
        // yet. A search with errors stays here, where the form can show them.
        if (isSearching.current && isFocused && search?.loading === false && !search.errors) {
            // Lowered before navigating, so that a further change of the stored search does not
            // navigate a second time.
            isSearching.current = false;
            // A missing list and an empty one both count as nothing found, and both lead to the
            // questions.
            const hasFound = Object.keys(joinable ?? {}).length > 0;
            Navigation.navigate(hasFound ? ROUTES.ONBOARDING_WORKSPACES.getRoute(backTo) : getRouteOfQuestions(backTo), {forceReplace: true});
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the search has ended
    useEffect(() => goOn(), [search]);

    // An error brings even a confirmed address back to the code form, so that the page does not
    // stay on the spinner.
    const isLooking = isConfirmed && !search?.errors;
    return (
        <OnboardingPage
            testID="OnboardingPrivateDomain"
            title={translate('onboarding.privateDomain.title')}
            text={isLooking ? translate('onboarding.privateDomain.looking', {domain}) : translate('onboarding.privateDomain.text', {domain, email: login})}
        >
            {isLooking ? (
                <View style={[styles.flex1, styles.justifyContentCenter, styles.alignItemsCenter]}>
                    <ActivityIndicator />
                </View>
            ) : (
                <FormScrollView contentContainerStyle={[styles.ph5, styles.pt1, styles.flexGrow1]}>
                    <ValidateCodeForm
                        handleSubmitForm={look}
                        sendValidateCode={sendCode}
                        clearError={clearGetAccessiblePoliciesErrors}
                        validateCodeActionErrorField="getAccessiblePolicies"
                        validateError={search?.errors}
                        isLoading={!!search?.loading}
                    />
                </FormScrollView>
            )}
            <OnboardingButtons onSkip={() => Navigation.navigate(getRouteOfQuestions(backTo), {forceReplace: true})} />
        </OnboardingPage>
    );
}
