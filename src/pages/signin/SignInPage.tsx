/*
 * Shows one sign-in form at a time, chosen from the stored records and a few flags kept in the
 * page. On a render the account and credentials go through getRenderOptions, and getForm turns the
 * outcome into a header, a text and a form for the layout. The forms do not call one another: they
 * change the store or a flag, and the next render chooses again. Going back works the same way, by
 * clearing the stored sign-in data. SignInPage brings its own theme and login context;
 * SignInPageWrapper adds the screen around it and the colours of the system's parts.
 */
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {CustomStatusBarAndBackground} from '@/components/shell/CustomStatusBarAndBackground';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useIsClientTheLeader} from '@/hooks/store/useIsClientTheLeader';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData, isAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {applyColorScheme} from '@/platform/colorScheme';
import {Visibility} from '@/platform/visibility';
import {ROUTES} from '@/ROUTES';
import {themes} from '@/styles';
import type {LoginFormHandle} from './forms/BaseLoginForm';
import {ChooseSSOOrMagicCode} from './forms/ChooseSSOOrMagicCode';
import {EmailDeliveryFailurePage} from './forms/EmailDeliveryFailurePage';
import {LoginForm} from './forms/LoginForm';
import {SignInValidateCodeForm, type SignInValidateCodeFormHandle} from './forms/SignInValidateCodeForm';
import {SignUpWelcomeForm} from './forms/SignUpWelcomeForm';
import {SMSDeliveryFailurePage} from './forms/SMSDeliveryFailurePage';
import {Terms} from './forms/Terms';
import {UnlinkLoginForm} from './forms/UnlinkLoginForm';
import {getRenderOptions} from './getRenderOptions';
import {SignInPageLayout, type SignInPageLayoutHandle} from './layout/SignInPageLayout';
import {LoginProvider} from './loginContext';
import {WithTheme} from './WithTheme';

export type SignInPageHandle = {
    /** One step back among the forms of the page. False: there was none, and the page before it shows. */
    navigateBack: () => boolean;
};

export type SignInPageProps = {
    /**
     * Travels as an ordinary prop through the spreads of the wrappers until SignInPageInner fills
     * it, so a wrapper that drops unknown props would leave navigateBack unreachable.
     */
    ref?: Ref<SignInPageHandle>;
};

/** The records that choose the form. Once somebody is signed in they tell of something else, and the page stays as it is until the app takes its place. */
function useSignInRecords() {
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);
    // The last records seen before signing in. They are held in state because the store moves on
    // while this page is still on the screen.
    const [records, setRecords] = useState({account, credentials});
    // An anonymous session has a token too, but it does not count as signed in: such a person can
    // still be going through the forms.
    const isSignedIn = !!session?.authToken && !isAnonymousUser(session);
    // The comparison is by identity, and it is also what ends the extra render that setRecords
    // causes below: the second time round both pairs match and the function returns here.
    if (isSignedIn || (records.account === account && records.credentials === credentials)) {
        return records;
    }
    const currentRecords = {account, credentials};
    // Setting state while rendering makes React render again at once, before the children are
    // drawn with old records. An effect would let one render with the previous form through.
    setRecords(currentRecords);
    return currentRecords;
}

function SignInPageInner({ref}: SignInPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {account, credentials} = useSignInRecords();

    const layout = useRef<SignInPageLayoutHandle>(null);
    const loginForm = useRef<LoginFormHandle>(null);
    const validateCodeForm = useRef<SignInValidateCodeFormHandle>(null);
    const [isUsingMagicCode, setIsUsingMagicCode] = useState(false);
    const [hasInitiatedSAMLLogin, setHasInitiatedSAMLLogin] = useState(false);
    // Kept here and not in the code form, because the text above the form depends on it as well.
    const [isUsingRecoveryCode, setIsUsingRecoveryCode] = useState(false);

    const isLeader = useIsClientTheLeader();
    const isFocused = useIsScreenFocused();

    const login = credentials?.login ?? '';
    const hasLogin = !!login;
    // An account without a primaryLogin counts as being reached by its primary login. With
    // primaryLogin B and a typed login A, isPrimaryLogin is false. The message about another login
    // page is asked for just when this page is visible and its client is not the leader.
    const options = getRenderOptions({
        hasLogin,
        hasValidateCode: !!credentials?.validateCode,
        account,
        isPrimaryLogin: !account?.primaryLogin || account.primaryLogin === login,
        isUsingMagicCode,
        hasInitiatedSAMLLogin,
        shouldShowAnotherLoginPageOpenedMessage: Visibility.isVisible() && !isLeader,
        credentials,
        isAccountValidated: !!account?.validated,
    });

    // The flags belong to one login. Without this reset, somebody who goes back and enters another
    // login would start with the previous person's choice of magic code, single sign-on or
    // recovery code.
    useEffect(() => {
        if (!hasLogin) {
            setIsUsingMagicCode(false);
            setHasInitiatedSAMLLogin(false);
            setIsUsingRecoveryCode(false);
        }
    }, [hasLogin]);

    // Clearing the store and navigating are side effects, so they wait until the render is done.
    // The two booleans as dependencies make this run when one of them changes, not again on each
    // render in which it stays true.
    useEffect(() => {
        if (options.shouldClearSignInData) {
            clearSignInData();
        }
        if (options.shouldInitiateSAMLLogin) {
            // Set along with the navigation, so that the page knows on return that single sign-on
            // was already opened and offers the choice to open it again.
            setHasInitiatedSAMLLogin(true);
            Navigation.navigate(ROUTES.SAML_SIGN_IN);
        }
    }, [options.shouldClearSignInData, options.shouldInitiateSAMLLogin]);

    /** One step back among the forms, if there is one. */
    const leaveForm = (): boolean => {
        // The code form comes first although it has a login too: its own clearSignInData empties
        // the typed codes and errors before it clears the store, which the plain call below would
        // not do.
        if (options.shouldShowValidateCodeForm) {
            validateCodeForm.current?.clearSignInData();
            return true;
        }
        // For the other forms that follow a login, dropping the stored login is the whole step
        // back: hasLogin turns false and the flags are reset by the effect above.
        if (hasLogin) {
            clearSignInData();
            return true;
        }
        return false;
    };
    // The back button and navigateBack share leaveForm, so both take the same step. They differ
    // when there is no step left: navigateBack then leaves the page itself.
    useHandleBackButton(leaveForm);
    // There is no dependency list, so the handle is renewed after each render. With a fixed one,
    // navigateBack would go on using the options and login of the first render.
    useImperativeHandle(ref, () => ({
        navigateBack: () => {
            if (leaveForm()) {
                return true;
            }
            Navigation.goBack();
            return false;
        },
    }));

    const shownLogin = formatPhoneNumber(login);
    // SignInValidateCodeForm works out the same condition for its field. Change both together, or
    // the header will ask for one code and the form for another.
    const isTwoFactorStep = !!account?.requiresTwoFactorAuth && !!credentials?.validateCode;

    // The first that applies: an account can have several of these troubles at once.
    const getForm = () => {
        // Traced through a single sign-on: the option is true and the spinner shows; the effect
        // sets the flag and navigates; the page loses focus and the spinner stays. When focus
        // comes back with the option false, the next case takes over.
        if (options.shouldInitiateSAMLLogin || (hasInitiatedSAMLLogin && !isFocused)) {
            return {header: translate('login.singleSignOn.opening'), content: <ActivityIndicator />};
        }
        if (hasInitiatedSAMLLogin) {
            // The company's page could not be opened, or was left by the browser's or the phone's own way back.
            return {header: translate('login.oneMoreStep'), text: translate('accessErrors.needsSingleSignOn'), content: <ChooseSSOOrMagicCode />};
        }
        if (options.shouldShowEmailDeliveryFailurePage) {
            return {header: translate('login.deliveryFailure'), content: <EmailDeliveryFailurePage />};
        }
        if (options.shouldShowSMSDeliveryFailurePage) {
            return {header: translate('login.deliveryFailure'), content: <SMSDeliveryFailurePage />};
        }
        // Choosing the magic code just sets a flag; getRenderOptions gets it on the next render
        // and decides what follows.
        if (options.shouldShowChooseSSOOrMagicCode) {
            return {
                header: translate('login.singleSignOn.title'),
                text: translate('login.singleSignOn.description'),
                content: <ChooseSSOOrMagicCode onMagicCode={() => setIsUsingMagicCode(true)} />,
            };
        }
        if (options.shouldShouldSignUpWelcomeForm) {
            return {
                header: translate('login.signUp.title'),
                text: translate('login.signUp.description', {login: shownLogin}),
                content: <SignUpWelcomeForm />,
            };
        }
        if (options.shouldShowUnlinkLoginForm) {
            return {
                header: translate('login.unlink.title'),
                text: translate('login.unlink.description', {login: shownLogin, primaryLogin: formatPhoneNumber(account?.primaryLogin ?? '')}),
                content: <UnlinkLoginForm />,
            };
        }
        if (options.shouldShowValidateCodeForm) {
            // The first step names where to look for the code, by the kind of login. The second
            // step replaces both header and text, since nothing was sent for it.
            const codeSentHeader = Str.isSMSLogin(login) ? 'login.checkMessages' : 'login.checkInbox';
            const secondStepText = isUsingRecoveryCode ? 'login.enterRecoveryCode' : 'login.enterAuthenticatorCode';
            return {
                header: translate(isTwoFactorStep ? 'login.oneMoreStep' : codeSentHeader),
                text: isTwoFactorStep ? translate(secondStepText) : translate('login.codeSent', {login: shownLogin}),
                content: (
                    <SignInValidateCodeForm ref={validateCodeForm} isUsingRecoveryCode={isUsingRecoveryCode} setIsUsingRecoveryCode={setIsUsingRecoveryCode} />
                ),
            };
        }
        // The arrow reads layout.current when it is called, because the ref is still empty while
        // the page renders for the first time.
        if (options.shouldShowLoginForm) {
            return {
                header: translate('login.getStarted'),
                text: translate('login.welcome'),
                content: <LoginForm ref={loginForm} isVisible scrollPageToTop={() => layout.current?.scrollPageToTop()} />,
            };
        }
        // Reached when none of the cases above applies. It has no header and no form, just the
        // text.
        return {text: translate('login.otherPageOpen'), content: null};
    };
    const form = getForm();

    // When another form is showing, loginForm.current is null and navigateFocus does nothing. It
    // passes no argument, so the login form also clears the stored sign-in data before it takes
    // focus.
    return (
        <SignInPageLayout
            ref={layout}
            welcomeHeader={form.header}
            welcomeText={form.text}
            footnote={<Terms />}
            navigateFocus={() => loginForm.current?.clearDataAndFocus()}
        >
            {form.content}
            <OfflineIndicator containerStyles={[styles.ph0, styles.mt4]} />
        </SignInPageLayout>
    );
}

/** Leads somebody from their login to a session, one form after another. */
export const SignInPage = WithTheme(function SignInPageContent(props: SignInPageProps) {
    // The provider stands above the form switching, so changing forms does not remount it.
    // SignInPageInner must stay inside it, as the login form reads its text through useLogin.
    return (
        <LoginProvider>
            <SignInPageInner {...props} />
        </LoginProvider>
    );
});

const SignInScreen = WithTheme(function SignInPageScreen(props: SignInPageProps) {
    // Needs its own WithTheme: these styles are read outside SignInPage, whose theme reaches just
    // what is beneath it.
    const styles = useThemeStyles();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    return (
        <ScreenWrapper
            testID="SignInPageWrapper"
            shouldShowOfflineIndicator={false}
            shouldEnableMaxHeight
            includeSafeAreaPaddingBottom={false}
            includePaddingTop={!isInNarrowPaneModal}
            style={styles.signInPage}
        >
            <CustomStatusBarAndBackground isNested />
            <SignInPage {...props} />
        </ScreenWrapper>
    );
});

/** The page as the first screen of signed-out people. The system's own parts, such as scroll bars, are dark with it. */
export function SignInPageWrapper(props: SignInPageProps) {
    // Read outside WithTheme, so these are the values of the surrounding theme, which the cleanup
    // below puts back.
    const {statusBarStyle, appBG} = useTheme();
    // Light status bar content means a dark background, hence light-content restores the dark
    // scheme. If the surrounding theme changes meanwhile, the cleanup applies the old values for a
    // moment and the effect then sets dark again.
    useEffect(() => {
        applyColorScheme('dark', themes[CONST.THEME.DARK].appBG);
        return () => applyColorScheme(statusBarStyle === 'light-content' ? 'dark' : 'light', appBG);
    }, [statusBarStyle, appBG]);
    return <SignInScreen {...props} />;
}
