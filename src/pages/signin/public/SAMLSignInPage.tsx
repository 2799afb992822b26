/*
 * Takes a person from a stored login to a session by way of their company's sign-in service. Once
 * the credentials have loaded, the login is posted, and the address that comes back is opened in a
 * web page inside the app. Each address that page moves to is then examined for a token, which
 * starts the sign-in, or an error, which ends the attempt. `serviceURL` links the two halves:
 * while it is empty the loading indicator shows, and once it is set no further lookup starts.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONFIG} from '@/CONFIG';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData, handleSAMLLoginError, isAnonymousUser, postSAMLLogin, setAccountError, signInWithShortLivedAuthToken} from '@/libs/actions/Session';
import {getUAForWebView} from '@/libs/base/getUAForWebView';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {isOwnHost} from '@/libs/network/ApiUtils';
import {HttpsError} from '@/libs/network/sending/HttpsError';
import {getPlatform} from '@/platform/appInfo';
import {WebPage} from '@/platform/webPage';
import {ROUTES} from '@/ROUTES';
import {SAMLLoadingIndicator} from './SAMLLoadingIndicator';
import {useLeaveOnceSignedIn} from './useLeaveOnceSignedIn';

/** Where the company's sign-in service leads back to. */
const CALLBACK = 'loginCallback';

/**
 * The answer is untyped, so its shape is tested step by step. Anything without a text `url` gives
 * '', for example `{url: 5}` or null, and the caller takes '' to mean that no service was found.
 */
const readURL = (answer: unknown) => (typeof answer === 'object' && answer !== null && 'url' in answer && typeof answer.url === 'string' ? answer.url : '');

/**
 * Goes back before it navigates, so this page isn't left beneath the new one. Without a route it
 * just goes back.
 */
async function leave(route?: string): Promise<void> {
    await Navigation.isNavigationReady();
    Navigation.goBack();
    if (route) {
        Navigation.navigate(route);
    }
}

/** Lets the person's company sign them in, on the page of its own service. */
export function SAMLSignInPage() {
    const {translate} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [credentials, {status}] = useKorund(KORUNDKEYS.CREDENTIALS);
    const [serviceURL, setServiceURL] = useState('');
    const [hasHeader, setHasHeader] = useState(true);
    const login = credentials?.login;
    // Before the store has loaded, an undefined login doesn't mean that there is none. Looking for
    // the service too early would report a missing email.
    const areCredentialsKnown = status === 'loaded';
    const isAnonymous = useComputed(() => isAnonymousUser(), []);
    // Keeps the answer of the first render. Signing in ends the anonymous session, yet the way out
    // still depends on whether a visitor's panel lay beneath at the start.
    const [isVisitor] = useState(isAnonymous);
    useLeaveOnceSignedIn(true, isVisitor);

    const findService = useEffectEvent(async () => {
        if (!login) {
            handleSAMLLoginError(translate('common.error.email'), true);
            return;
        }
        const form = new FormData();
        form.append('email', login);
        form.append('referer', CONFIG.LEDGERRA.LEDGERRA_CASH_REFERER);
        form.append('platform', getPlatform());
        let url = '';
        // Stands for an answer without an address and for failures that aren't an `HttpsError`.
        let problem = translate('common.error.login');
        try {
            // If this throws, `url` stays empty and the branch for failures below reports the
            // problem.
            url = readURL(await postSAMLLogin(form));
        } catch (error) {
            Log.hmmm('[SAMLSignInPage] The sign-in service could not be found', {error});
            // Any other has the words of the browser or the phone, in its own language, which say nothing to the person.
            if (error instanceof HttpsError) {
                problem = error.message;
            }
        }
        if (url) {
            setServiceURL(url);
        } else {
            handleSAMLLoginError(problem, false);
        }
    });

    useEffect(() => {
        // Once the service has been found, signing in may well change the credentials.
        if (areCredentialsKnown && !serviceURL) {
            // As an effect event it reads the latest login, while a change of login alone doesn't
            // run the effect again.
            findService();
        }
    }, [areCredentialsKnown, serviceURL]);

    const onNavigate = (url: string) => {
        // The text may stand anywhere in the address. From then on the header stays hidden, as
        // nothing here shows it again.
        if (url.includes(CALLBACK)) {
            setHasHeader(false);
        }
        // Anybody can write a token into an address. Only our own server hands out tokens, and only on its own pages.
        if (!isOwnHost(url)) {
            return;
        }
        const {searchParams} = new URL(url);
        const token = searchParams.get('shortLivedAuthToken');
        // While the account is loading a token is passed over, so another navigation in the
        // meantime doesn't start a second sign-in.
        if (token && !account?.isLoading && login) {
            Log.info('SAMLSignInPage - Successfully received shortLivedAuthToken. Signing in...');
            signInWithShortLivedAuthToken(token, true);
        }
        const error = searchParams.get('error');
        // An `error` parameter without a value gives '' and still counts; null means that the
        // parameter is absent.
        if (error !== null) {
            // Comes before the new error is set, so that clearing can't take it away again.
            clearSignInData();
            setAccountError(error);
            leave(ROUTES.HOME);
        }
    };

    const goBack = () => {
        // Giving up drops the sign-in data, as an error does, but sets no message and leads to no
        // other page.
        clearSignInData();
        leave();
    };

    return (
        <ScreenWrapper testID="SAMLSignInPage" shouldShowOfflineIndicator={false} includeSafeAreaPaddingBottom={false}>
            {hasHeader && <HeaderWithBackButton title="" onBackButtonPress={goBack} />}
            <FullPageOfflineBlockingView>
                {serviceURL ? (
                    <WebPage url={serviceURL} userAgent={getUAForWebView()} onNavigate={onNavigate} loading={<SAMLLoadingIndicator />} />
                ) : (
                    <SAMLLoadingIndicator />
                )}
            </FullPageOfflineBlockingView>
        </ScreenWrapper>
    );
}
