/*
 * Checks a typed code locally and sends it to the server, either to confirm two-factor
 * authentication or to switch it off. The parent owns the submit button and reaches the form
 * through the handle in innerRef, while a filled-in magic code submits itself. Local errors live
 * in this component's state; the server's answer comes back through the stored account, from which
 * wasRefused is derived. Only one of the two inputs is mounted at a time, so each ref may be null
 * and is read with an optional call.
 */
import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {type TextInputProps, View} from 'react-native';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Button} from '@/components/kit/buttons/Button';
import {MagicCodeInput, type MagicCodeInputHandle} from '@/components/kit/inputs/MagicCodeInput';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {clearAccountMessages, toggleTwoFactorAuth, validateTwoFactorAuth} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {isValidRecoveryCode, isValidTwoFactorCode} from '@/libs/text/ValidationUtils';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {BrowserUtils} from '@/platform/browser';

/**
 * What the parent may ask of the form. Each call goes to whichever input is showing at that
 * moment.
 */
export type TwoFactorAuthFormHandle = {
    validateAndSubmitForm: () => void;
    focus: () => void;
    focusLastSelected: () => void;
};

export type TwoFactorAuthFormProps = {
    innerRef: Ref<TwoFactorAuthFormHandle>;
    /** False: the code switches two-factor authentication off. */
    validateInsteadOfDisable?: boolean;
    shouldAutoFocusOnMobile?: boolean;
    autoComplete?: TextInputProps['autoComplete'];
};

/**
 * Holds translation keys and not finished texts, so that a message follows a change of language. A
 * missing field means no local error.
 */
type FormErrors = {twoFactorAuthCode?: PlainTranslationKey; recoveryCode?: PlainTranslationKey};

/** Takes a code of the authenticator app. To switch off, a recovery code will do as well. */
export function BaseTwoFactorAuthForm({innerRef, validateInsteadOfDisable, shouldAutoFocusOnMobile = false, autoComplete}: TwoFactorAuthFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [isUsingRecoveryCode, setIsUsingRecoveryCode] = useState(false);
    // Stays false until the link below is first pressed. It feeds autoFocus, so the first input
    // leaves its focus to the timed effect, while an input mounted by a switch takes the focus at
    // once.
    const [hasSwitched, setHasSwitched] = useState(false);
    const [twoFactorAuthCode, setTwoFactorAuthCode] = useState('');
    const [recoveryCode, setRecoveryCode] = useState('');
    const [errors, setErrors] = useState<FormErrors>({});
    const codeInput = useRef<MagicCodeInputHandle>(null);
    const recoveryInput = useRef<TextInputRef>(null);
    // Compared with false on purpose: a parent that leaves the property out gets validation, not
    // switching off.
    const isDisabling = validateInsteadOfDisable === false;
    const serverError = getLatestErrorMessage(account);
    // An old error does not count while a request is running. A second refusal therefore takes
    // this from false to true again, which makes the effect below run once more, even when the
    // message is the same.
    const wasRefused = !!serverError && !account?.isLoading;

    // A refused code is of no more use: the next one can be typed at once.
    useEffect(() => {
        // Only the authenticator code is emptied; a refused recovery code stays in its field to be
        // corrected. With the recovery input showing, codeInput is null and the focus does not
        // move.
        if (wasRefused) {
            setTwoFactorAuthCode('');
            codeInput.current?.focus();
        }
    }, [wasRefused]);

    // The parent's button calls this without an argument and gets the code from the state. The
    // magic code input calls it through onFulfill with what was just typed, which the state of
    // this render may not hold yet.
    const submitCode = (typedCode = twoFactorAuthCode) => {
        codeInput.current?.blur();
        const code = typedCode.trim();
        // The code is trimmed first, so one made of spaces alone counts as empty and asks to be
        // filled in. Any other code that fails the check is called incorrect. Neither reaches the
        // server.
        if (!isValidTwoFactorCode(code)) {
            setErrors({twoFactorAuthCode: code ? 'twoFactorAuthForm.error.incorrect2fa' : 'twoFactorAuthForm.error.pleaseFillTwoFactorAuth'});
            return;
        }
        setErrors({});
        // The same six lines of checks serve both directions; only here do they part.
        if (isDisabling) {
            toggleTwoFactorAuth(false, code);
        } else {
            // An account that had to set this up first was shown hardly anything, so everything is loaded anew.
            validateTwoFactorAuth(code, !!account?.needsTwoFactorAuthSetup);
        }
    };

    // Has no branch for validation, because the link that reveals the recovery input is rendered
    // only while isDisabling holds.
    const submitRecoveryCode = () => {
        recoveryInput.current?.blur();
        const code = recoveryCode.trim();
        if (!isValidRecoveryCode(code)) {
            setErrors({recoveryCode: code ? 'recoveryCodeForm.error.incorrectRecoveryCode' : 'recoveryCodeForm.error.pleaseFillRecoveryCode'});
            return;
        }
        setErrors({});
        toggleTwoFactorAuth(false, code);
    };

    // An effect event sees the latest isUsingRecoveryCode without being a dependency. Were that
    // value in the effect's list, each switch of input would start the focus timer again.
    const focusInput = useEffectEvent(() => (isUsingRecoveryCode ? recoveryInput.current?.focus() : codeInput.current?.focusLastSelected()));
    // Without a dependency list the handle is rebuilt after each render. With an empty list its
    // methods would keep the codes of the first render and submit an empty one.
    useImperativeHandle(innerRef, () => ({
        validateAndSubmitForm: () => (isUsingRecoveryCode ? submitRecoveryCode() : submitCode()),
        focus: () => (isUsingRecoveryCode ? recoveryInput.current?.focus() : codeInput.current?.focus()),
        focusLastSelected: () => {
            if (isUsingRecoveryCode) {
                recoveryInput.current?.focus();
            } else {
                // Waits until the screen transition is over. If the input has been swapped
                // meanwhile, the optional call does nothing.
                startTimer(() => codeInput.current?.focusLastSelected(), CONST.ANIMATED_TRANSITION);
            }
        },
    }));

    // Runs whenever the screen gains focus, not just on mounting. What startTimer returns serves
    // as the cleanup when the screen loses focus or the form is unmounted.
    useEffect(() => {
        if (!isFocused || !(canFocusInputOnScreenFocus() || shouldAutoFocusOnMobile)) {
            return undefined;
        }
        if (BrowserUtils.isMobileSafari()) {
            // It opens the keyboard only while it still remembers the touch.
            focusInput();
            return undefined;
        }
        return startTimer(() => focusInput(), CONST.ANIMATED_TRANSITION);
    }, [isFocused, shouldAutoFocusOnMobile]);

    // Builds the change handler for one input: called with the field and its setter, it returns
    // the function that takes the text.
    const change = (field: keyof FormErrors, setCode: (code: string) => void) => (code: string) => {
        setCode(code);
        // Drops the error of this field only. With {recoveryCode: key} and the field
        // 'recoveryCode', what remains is {}.
        setErrors(({[field]: _, ...others}) => others);
        // The check keeps ordinary typing from touching the store at each key; only the first
        // change after a refusal clears the messages.
        if (account?.errors) {
            clearAccountMessages();
        }
    };

    return (
        <View style={styles.gap4}>
            {isUsingRecoveryCode ? (
                <TextInput
                    ref={recoveryInput}
                    label={translate('recoveryCodeForm.recoveryCode')}
                    value={recoveryCode}
                    onChangeText={change('recoveryCode', setRecoveryCode)}
                    onSubmitEditing={submitRecoveryCode}
                    errorText={errors.recoveryCode && translate(errors.recoveryCode)}
                    autoFocus={hasSwitched}
                    autoCapitalize="none"
                    autoCorrect={false}
                    maxLength={CONST.FORM_CHARACTER_LIMIT}
                    testID="recoveryCode"
                />
            ) : (
                <MagicCodeInput
                    ref={codeInput}
                    value={twoFactorAuthCode}
                    onChangeText={change('twoFactorAuthCode', setTwoFactorAuthCode)}
                    onFulfill={submitCode}
                    errorText={errors.twoFactorAuthCode}
                    hasError={wasRefused}
                    autoFocus={hasSwitched}
                    autoComplete={autoComplete}
                    accessibilityLabel={translate('validateCodeForm.twoFactorCode')}
                    testID="twoFactorAuthCode"
                />
            )}
            {wasRefused && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
            {isDisabling && (
                <Button
                    link
                    small
                    style={styles.alignSelfStart}
                    innerStyles={styles.ph0}
                    text={translate(isUsingRecoveryCode ? 'validateCodeForm.useTwoFactorCode' : 'validateCodeForm.useRecoveryCode')}
                    onPress={() => {
                        // A local error belongs to the input that is about to go. The typed codes
                        // are kept, so switching back shows what was there.
                        setErrors({});
                        setIsUsingRecoveryCode(!isUsingRecoveryCode);
                        setHasSwitched(true);
                    }}
                />
            )}
        </View>
    );
}
