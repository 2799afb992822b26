/*
 * Collects the magic code and, where the account asks for it, a second code from an authenticator
 * app or a recovery code. One field is active at a time, derived from the account, the credentials
 * and the page's isUsingRecoveryCode; its name is the key to the typed code, the error and the
 * check. Typing goes through changeCode, and submit checks the active code before it calls a
 * sign-in action. The result comes back in the account record: either the field changes to the
 * second step, or an error empties it for another try.
 */
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RequestCodeLink} from '@/components/account/ValidateCodeForm';
import {Button} from '@/components/kit/buttons/Button';
import {MagicCodeInput, type MagicCodeInputHandle} from '@/components/kit/inputs/MagicCodeInput';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {clearAccountMessages, clearSignInData, resendValidateCode, signIn, signInWithValidateCode} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {isValidRecoveryCode, isValidTwoFactorCode, isValidValidateCode} from '@/libs/text/ValidationUtils';
import {SafariFormWrapper} from '@/platform/safariForm';
import {ChangeLedgerraLoginLink} from './ChangeLedgerraLoginLink';

export type SignInValidateCodeFormHandle = {
    /**
     * Lets the page's step back empty the typed codes together with the stored data.
     */
    clearSignInData: () => void;
};

type Field = 'validateCode' | 'twoFactorAuthCode' | 'recoveryCode';
/**
 * A field without an entry has no error, so removing the key is how an error is cleared.
 */
type FormError = Partial<Record<Field, PlainTranslationKey>>;

type SignInValidateCodeFormProps = {
    isUsingRecoveryCode: boolean;
    setIsUsingRecoveryCode: (isUsingRecoveryCode: boolean) => void;
    ref?: Ref<SignInValidateCodeFormHandle>;
};

/**
 * Missing is the message for a blank code, wrong the one for a code that was typed but fails the
 * check.
 */
const CODE_CHECKS: Record<Field, {isValid: (code: string) => boolean; missing: PlainTranslationKey; wrong: PlainTranslationKey}> = {
    validateCode: {
        isValid: isValidValidateCode,
        missing: 'validateCodeForm.error.pleaseFillMagicCode',
        wrong: 'validateCodeForm.error.incorrectMagicCode',
    },
    twoFactorAuthCode: {
        isValid: isValidTwoFactorCode,
        missing: 'validateCodeForm.error.pleaseFillTwoFactorAuth',
        wrong: 'passwordForm.error.incorrect2fa',
    },
    recoveryCode: {
        isValid: isValidRecoveryCode,
        missing: 'recoveryCodeForm.error.pleaseFillRecoveryCode',
        wrong: 'recoveryCodeForm.error.incorrectRecoveryCode',
    },
};

/** Asks for the magic code, and then for a second one where the account has two-factor authentication. */
export function SignInValidateCodeForm({isUsingRecoveryCode, setIsUsingRecoveryCode, ref}: SignInValidateCodeFormProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);

    // Kept apart because the second request needs the magic code again: it must outlast the change
    // of field.
    const [codes, setCodes] = useState<Record<Field, string>>({validateCode: '', twoFactorAuthCode: '', recoveryCode: ''});
    const [formError, setFormError] = useState<FormError>({});
    // Empty while the recovery code is asked for, as that uses a plain TextInput. Hence the
    // optional calls on it.
    const codeInput = useRef<MagicCodeInputHandle>(null);

    const isTwoFactorStep = !!account?.requiresTwoFactorAuth && !!credentials?.validateCode;
    const secondField = isUsingRecoveryCode ? 'recoveryCode' : 'twoFactorAuthCode';
    // Without two-factor authentication the field stays validateCode. With it, the field changes
    // once the credentials hold a validateCode, and isUsingRecoveryCode then picks which second
    // code is asked for.
    const field: Field = isTwoFactorStep ? secondField : 'validateCode';
    const isSubmitting = !!account?.isLoading;

    useImperativeHandle(ref, () => ({
        clearSignInData: () => {
            setCodes({validateCode: '', twoFactorAuthCode: '', recoveryCode: ''});
            setFormError({});
            clearSignInData();
        },
    }));

    const changeCode = (code: string) => {
        // Spaces around a pasted recovery code are dropped, so " AB " is kept as "AB". The other
        // codes are stored as the input gives them.
        setCodes((current) => ({...current, [field]: field === 'recoveryCode' ? code.trim() : code}));
        // Removes the error of this field alone, by copying the others without it.
        setFormError(({[field]: _, ...others}) => others);
        if (account?.errors) {
            clearAccountMessages();
        }
    };

    // A code passed in goes before the state, which may still lack the last digit when the input
    // reports that it is full. The button and the Enter key call this through arrows, so that
    // their event is not taken for a code.
    const submit = (code = codes[field]) => {
        if (isSubmitting) {
            return;
        }
        if (account?.errors) {
            clearAccountMessages();
        }
        codeInput.current?.blur();
        const {isValid, missing, wrong} = CODE_CHECKS[field];
        if (!isValid(code)) {
            // Three spaces give the missing message, since nothing is left after trimming; a code
            // that is too short gives the wrong one.
            setFormError({[field]: code.trim() ? wrong : missing});
            return;
        }
        setFormError({});
        // Typing 111111 sends it with an empty second code. When 222222 follows in the second
        // step, both go out together, 111111 first and 222222 as the second code.
        const validateCode = isTwoFactorStep ? codes.validateCode : code;
        const secondCode = isTwoFactorStep ? code : '';
        // A known account ID goes along with the codes; without one, signIn gets just the codes
        // and the locale.
        if (credentials?.accountID) {
            signInWithValidateCode(credentials.accountID, validateCode, preferredLocale, secondCode);
        } else {
            signIn(validateCode, preferredLocale, secondCode);
        }
    };

    const switchSecondFactor = () => {
        // Both kinds of error must go before the switch. The effect below also runs when the field
        // changes, and an old server error would then show under the other field and empty it.
        setFormError({});
        clearAccountMessages();
        setIsUsingRecoveryCode(!isUsingRecoveryCode);
    };

    const serverError = getLatestErrorMessage(account);
    // Hidden while a request runs. This also makes the value turn from false to true again at the
    // next refusal, which is what starts the effect below.
    const hasError = !!serverError && !isSubmitting;

    // A refused code is of no more use: the next one can be typed at once.
    useEffect(() => {
        // Empties just the active field, so a refused second code leaves the magic code in place.
        // It uses setCodes and not changeCode, which would clear the server's message before it
        // could be read.
        if (hasError) {
            setCodes((current) => ({...current, [field]: ''}));
            codeInput.current?.focus();
        }
    }, [hasError, field]);

    // The key on the inputs makes React mount a new one when the field changes. Without it the
    // magic code and authenticator steps would share one MagicCodeInput, and autoFocus would not
    // act again for the second.
    return (
        <SafariFormWrapper>
            <View style={styles.gap4}>
                {field === 'recoveryCode' ? (
                    <TextInput
                        key={field}
                        label={translate('recoveryCodeForm.recoveryCode')}
                        value={codes.recoveryCode}
                        onChangeText={changeCode}
                        onSubmitEditing={() => submit()}
                        errorText={formError.recoveryCode}
                        maxLength={CONST.FORM_CHARACTER_LIMIT}
                        autoCapitalize="none"
                        autoCorrect={false}
                        autoFocus
                        testID="recoveryCode"
                    />
                ) : (
                    <MagicCodeInput
                        key={field}
                        ref={codeInput}
                        value={codes[field]}
                        onChangeText={changeCode}
                        onFulfill={submit}
                        // A code that is complete while the request for it is still ending is sent after that.
                        shouldSubmitOnComplete={!isSubmitting}
                        errorText={formError[field]}
                        hasError={hasError}
                        autoComplete={field === 'validateCode' ? 'sms-otp' : 'one-time-code'}
                        accessibilityLabel={translate(field === 'validateCode' ? 'validateCodeForm.magicCode' : 'validateCodeForm.twoFactorCode')}
                        autoFocus
                        testID={field}
                    />
                )}
                {hasError && !formError[field] && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
                {field === 'validateCode' ? (
                    <RequestCodeLink
                        onRequestCode={() => {
                            resendValidateCode();
                            // Pressing the link takes the focus from the code field; this puts it
                            // back at once, without waiting for the new code to be sent.
                            codeInput.current?.focus();
                        }}
                        isDisabled={isOffline || isSubmitting}
                        isDue={hasError}
                        isNotSent={hasError || account?.loadingForm === CONST.FORMS.RESEND_VALIDATE_CODE_FORM}
                    />
                ) : (
                    <Button
                        link
                        small
                        style={styles.alignSelfStart}
                        innerStyles={styles.ph0}
                        text={translate(isUsingRecoveryCode ? 'validateCodeForm.useTwoFactorCode' : 'validateCodeForm.useRecoveryCode')}
                        isDisabled={isSubmitting}
                        onPress={switchSecondFactor}
                    />
                )}
                <Button
                    success
                    large
                    text={translate(isTwoFactorStep ? 'validateCodeForm.verify' : 'validateCodeForm.signIn')}
                    isLoading={isSubmitting}
                    isDisabled={isOffline}
                    onPress={() => submit()}
                />
                <ChangeLedgerraLoginLink onPress={clearSignInData} />
            </View>
        </SafariFormWrapper>
    );
}
