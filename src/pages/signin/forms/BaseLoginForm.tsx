/*
 * Takes an email address or phone number, checks it with readLogin and hands the result to
 * beginSignIn. The typed text lives in the login context, while loading, messages and server
 * errors come from the store, so the answer to a request arrives as a new render and not as a
 * return value. Submitting, typing and leaving the form each clear a different part of those
 * messages. The isSubmitting ref ties them together: it stops a second request and keeps the
 * messages that belong to the next form.
 */
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {setDefaultData} from '@/libs/actions/CloseAccount';
import {beginSignIn, clearAccountMessages, clearSessionErrors, clearSignInData} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {isInputAutoFilled} from '@/platform/autofill';
import {SafariFormWrapper} from '@/platform/safariForm';
import {useLogin} from '../loginContext';
import {OtherWaysToSignIn} from '../services/OtherWaysToSignIn';
import {readLogin} from './readLogin';

export type LoginFormHandle = {
    isInputFocused: () => boolean;
    /** Empties the page for another login. */
    clearDataAndFocus: (shouldClearLogin?: boolean) => void;
};

export type BaseLoginFormProps = {
    /** Whether this is the form that the page shows. */
    isVisible: boolean;
    ref?: Ref<LoginFormHandle>;
};

/** Asks who wants to sign in. */
export function BaseLoginForm({isVisible, ref}: BaseLoginFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    const isFocused = useIsScreenFocused();
    const {login, setLogin} = useLogin();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [closeAccountForm] = useKorund(KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM);
    // The default stands in while the store has no country code; readLogin gets one either way.
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);

    const field = useRef<TextInputRef>(null);
    // A ref and not state, because it must hold from the moment of sending. isLoading arrives
    // through the store and may come later, which would let a quick second press through.
    const isSubmitting = useRef(false);
    const [error, setError] = useState<PlainTranslationKey | undefined>(undefined);
    // False until the first submit, so nobody is told of a wrong login while still typing it for
    // the first time.
    const [shouldValidateWhileTyping, setShouldValidateWhileTyping] = useState(false);
    const isLoading = !!account?.isLoading;

    useImperativeHandle(ref, () => ({
        isInputFocused: () => field.current?.isFocused() ?? false,
        // Called without an argument it clears the stored sign-in data as well; false just moves
        // the focus. When the field is not mounted it does neither.
        clearDataAndFocus: (shouldClearLogin = true) => {
            if (!field.current) {
                return;
            }
            if (shouldClearLogin) {
                clearSignInData();
            }
            field.current.focus();
        },
    }));

    // Opens the form for the next attempt once loading has ended, whether that attempt brought an
    // error or not.
    useEffect(() => {
        if (!isLoading) {
            isSubmitting.current = false;
        }
    }, [isLoading]);

    // Messages go when the form does, not when it comes: the page that leads back here may have one to tell.
    useEffect(() => {
        if (!isFocused || !isVisible) {
            return undefined;
        }
        // Runs when the form loses focus, is hidden or is unmounted. The ref is read at that
        // moment, so a request sent after the effect was set up still counts.
        return () => {
            // What came with the answer to this form is for the next one.
            if (!isSubmitting.current) {
                clearAccountMessages();
            }
        };
    }, [isFocused, isVisible]);

    useEffect(() => {
        if (!isFocused || !isVisible || !canFocusInputOnScreenFocus()) {
            return undefined;
        }
        // In the narrow pane the focus waits for the length of the transition, so that it does not
        // land while the pane is still moving. Leaving earlier runs what startTimer returned as
        // the cleanup.
        if (!isInNarrowPaneModal) {
            field.current?.focus();
            return undefined;
        }
        return startTimer(() => field.current?.focus(), CONST.ANIMATED_TRANSITION);
    }, [isFocused, isVisible, isInNarrowPaneModal]);

    const onChangeText = (text: string) => {
        setLogin(text);
        // Checks the new text itself, as login still holds the previous one until the next render.
        if (shouldValidateWhileTyping) {
            setError(readLogin(text, countryCode).error);
        }
        // The check spares the store a write on each key when there is nothing to clear.
        if (account?.errors || account?.message || session?.errors) {
            clearAccountMessages();
            clearSessionErrors();
        }
        // A browser that fills in the login of the closed account must not take the message away before it is read.
        if (closeAccountForm?.success && !isInputAutoFilled(field.current)) {
            setDefaultData();
        }
    };

    const submit = () => {
        // The button is disabled offline, but the Enter key comes straight here, so the conditions
        // have to be tested again.
        if (isOffline || isLoading || isSubmitting.current) {
            return;
        }
        if (closeAccountForm?.success) {
            setDefaultData();
        }
        setShouldValidateWhileTyping(true);
        const reading = readLogin(login, countryCode);
        // Also removes an earlier error, since reading.error is undefined when there is nothing to
        // report.
        setError(reading.error);
        // The ref is set just when a request goes out. Set for a refused login too, it would stay
        // true, because isLoading would not change and release it.
        if (reading.login !== undefined) {
            isSubmitting.current = true;
            beginSignIn(reading.login);
        }
    };

    // A message of the account goes before the one about the closed account; one notice shows at a
    // time.
    const notice = account?.message || closeAccountForm?.success;
    // The account's error goes before the session's. Below, an error found in the field itself
    // hides both.
    const serverError = getLatestErrorMessage(account) || getLatestErrorMessage(session);

    return (
        <SafariFormWrapper>
            <View style={styles.gap4}>
                <TextInput
                    ref={field}
                    label={translate('loginForm.emailOrPhone')}
                    value={login}
                    onChangeText={onChangeText}
                    onSubmitEditing={submit}
                    errorText={error}
                    inputMode="email"
                    autoComplete="username"
                    textContentType="username"
                    autoCapitalize="none"
                    autoCorrect={false}
                    spellCheck={false}
                    enterKeyHint="go"
                    maxLength={CONST.LOGIN_CHARACTER_LIMIT}
                    testID="username"
                />
                {!!notice && <DotIndicatorMessage type="success" messages={{notice}} />}
                {!error && !!serverError && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
                <Button success large text={translate('common.continue')} isLoading={isLoading} isDisabled={isOffline} onPress={submit} />
                <OtherWaysToSignIn isDisabled={isLoading} />
            </View>
        </SafariFormWrapper>
    );
}
