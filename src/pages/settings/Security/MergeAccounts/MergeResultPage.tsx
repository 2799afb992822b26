/*
 * Shows how a merge ended, going by the result in the route. The value is first checked against
 * the known results, and then it decides the illustration, the heading, the text and whether a
 * button to the classic inbox appears. describe writes the text from logins that were formatted
 * beforehand. The header's back button and the main button leave in the same way, to backTo or
 * else to the security settings.
 */
import {useEffect} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate} from '@/languages';
import {closeNuvoApp} from '@/libs/actions/HybridApp';
import {openVetusLink} from '@/libs/actions/Link';
import {emailSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {MergeResult} from './mergeErrors';

const ILLUSTRATIONS = ['CheckmarkCircle', 'LockClosed', 'BrokenMagnifyingGlass'] as const;
const READ_EMAIL = {selector: emailSelector};
/**
 * Gives the cases in describe, the check in isMergeResult and the page itself one common set of
 * values.
 */
const RESULTS = CONST.MERGE_ACCOUNT_RESULTS;

/**
 * login is the account that was to be merged and ownLogin the signed-in one that takes it in.
 * environmentURL is the front part of the full links in two of the texts.
 */
type Logins = {login: string; ownLogin: string; environmentURL: string};

/** What each result says. */
function describe(translate: Translate, result: MergeResult, {login, ownLogin, environmentURL}: Logins): string {
    switch (result) {
        case RESULTS.SUCCESS:
            return translate('mergeAccountsPage.mergeSuccess.description', {from: login, to: ownLogin});
        case RESULTS.ERR_2FA:
            return translate('mergeAccountsPage.mergeFailureTwoFactorAuth.description', {email: login});
        case RESULTS.ERR_NO_EXIST:
            // The text contains a link, so it needs a full address and not just a route. The slash
            // is put in here, between environmentURL and the route.
            return translate('mergeAccountsPage.mergeFailureUncreatedAccountDescription', {
                email: login,
                contactMethodLink: `${environmentURL}/${ROUTES.SETTINGS_CONTACT_METHODS.getRoute()}`,
            });
        case RESULTS.ERR_SAML_PRIMARY_LOGIN:
            return translate('mergeAccountsPage.mergeFailureSAMLAccountDescription', {email: login});
        case RESULTS.ERR_SAML_DOMAIN_CONTROL:
            return translate('mergeAccountsPage.mergeFailureSAMLDomainControlDescription', {email: login});
        case RESULTS.ERR_ACCOUNT_LOCKED:
            return translate('mergeAccountsPage.mergeFailureAccountLockedDescription', {email: login});
        case RESULTS.TOO_MANY_ATTEMPTS:
            return translate('mergeAccountsPage.results.tooManyAttempts');
        case RESULTS.ACCOUNT_UNVALIDATED:
            // Names ownLogin where the other failures that name an account use login, because here
            // it is the signed-in account that has to be confirmed.
            return translate('mergeAccountsPage.results.accountUnvalidated', {
                email: ownLogin,
                confirmLink: `${environmentURL}/${ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(undefined, ROUTES.SETTINGS_MERGE_ACCOUNTS.route)}`,
            });
        case RESULTS.ERR_MERGE_SELF:
            return translate('mergeAccountsPage.results.sameAccount', {email: login});
        // AccountDetailsPage puts the person's own login in the route for this result, so login is
        // the signed-in account here.
        case RESULTS.ERR_INVOICING:
            return translate('mergeAccountsPage.results.invoicing', {email: login});
        case RESULTS.ERR_LUMIREADER:
            return translate('mergeAccountsPage.results.lumireader', {email: login});
        // Takes in the results without a case above. ERR_SAML_NOT_SUPPORTED is one of them, and
        // the page also uses it for a result that it doesn't know.
        default:
            return translate('mergeAccountsPage.results.singleSignOn', {email: login});
    }
}

/**
 * Reached through the secondary button, which is shown for ERR_LUMIREADER alone. The hybrid app
 * closes the Nuvo app, and elsewhere the inbox is opened as a link.
 */
function openClassicInbox(): void {
    if (CONFIG.IS_HYBRID_APP) {
        closeNuvoApp({shouldSetNVP: true});
    } else {
        openVetusLink(CONST.VETUS_URLS.INBOX);
    }
}

type MergeResultPageProps = {route: {params: {login?: string; result: string; backTo?: string}}};

/**
 * Compares with the values of RESULTS, not with its keys. Reading them as plain strings lets
 * includes accept any string, and a match narrows the type for describe.
 */
const isMergeResult = (result: string): result is MergeResult => Object.values<string>(RESULTS).includes(result);

/** Tells how the merge of two accounts went. */
export function MergeResultPage({route}: MergeResultPageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const {CheckmarkCircle, LockClosed, BrokenMagnifyingGlass} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const {environmentURL} = useEnvironment();
    const [ownLogin = ''] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    const {login = '', backTo} = route.params;
    // The result comes from the address and can be any text. With "abc", for example,
    // isMergeResult is false, so the page shows the failure heading, the closed lock and the
    // single sign-on text.
    const result = isMergeResult(route.params.result) ? route.params.result : RESULTS.ERR_SAML_NOT_SUPPORTED;
    const isSuccess = result === RESULTS.SUCCESS;
    // Used only when the merge failed. An account that doesn't exist gets the magnifying glass,
    // and other failures share the lock.
    const failureIllustration = result === RESULTS.ERR_NO_EXIST ? BrokenMagnifyingGlass : LockClosed;
    // The pages before this one pass a backTo. The fallback serves an address that has none.
    const leave = () => Navigation.goBack(backTo ?? ROUTES.SETTINGS_SECURITY);

    // The form has done its work. Going back must not lead to it.
    useEffect(() => Navigation.removeScreenFromNavigationState(SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_DETAILS), []);

    // Both logins pass through formatPhoneNumber before describe sees them, so its texts show them
    // ready for reading.
    return (
        <ScreenWrapper testID="MergeResultPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('mergeAccountsPage.mergeAccount')} onBackButtonPress={leave} />
            <ConfirmationPage
                illustration={isSuccess ? CheckmarkCircle : failureIllustration}
                heading={translate(isSuccess ? 'mergeAccountsPage.results.successTitle' : 'mergeAccountsPage.results.failureTitle')}
                description={describe(translate, result, {login: formatPhoneNumber(login), ownLogin: formatPhoneNumber(ownLogin), environmentURL})}
                shouldShowSecondaryButton={result === RESULTS.ERR_LUMIREADER}
                secondaryButtonText={translate('mergeAccountsPage.results.openClassic')}
                onSecondaryButtonPress={openClassicInbox}
                shouldShowButton
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={leave}
            />
        </ScreenWrapper>
    );
}
