/*
 * Takes a magic code, checks its form and hands it to `handleSubmitForm`; the answer comes back
 * through `isLoading` and `validateError`. There are two kinds of error: `formError` is found here
 * before anything is sent, while a refusal comes from outside and is cleared both in the owner and
 * in the store. Of the two messages, `formError` wins when both are present. A full input and the
 * button both end in `submit`, and `RequestCodeLink` below the input decides when another code can
 * be requested.
 */
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {type StyleProp, type TextInputProps, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Button} from '@/components/kit/buttons/Button';
import {MagicCodeInput, type MagicCodeInputHandle} from '@/components/kit/inputs/MagicCodeInput';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {clearValidateCodeActionError} from '@/libs/actions/User';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {isValidValidateCode} from '@/libs/text/ValidationUtils';
import type {Errors, PendingAction} from '@/types';
import {RequestCodeLink} from './RequestCodeLink';

export type ValidateCodeFormHandle = {
    focus: () => void;
    /** Back to the digit that was selected last, once the page has come in. */
    focusLastSelected: () => void;
};

export type ValidateCodeFormProps = {
    /** Gets a code that has the right form. */
    handleSubmitForm: (validateCode: string) => void;
    /** Called first on every submit: the page forgets its last error. */
    clearError: () => void;
    /** Where the store keeps the errors of what the code is for. */
    validateCodeActionErrorField: string;
    sendValidateCode: () => void;
    validateError?: Errors | null;
    validatePendingAction?: PendingAction | null;
    isLoading?: boolean;
    buttonStyles?: StyleProp<ViewStyle>;
    /** The form has the rest of a page to itself, so that its button can stand at the end. */
    isInPageModal?: boolean;
    autoComplete?: TextInputProps['autoComplete'];
    submitButtonText?: string;
    ref?: Ref<ValidateCodeFormHandle>;
};

/** Asks for a magic code that was sent for one particular action. */
export function BaseValidateCodeForm({
    handleSubmitForm,
    clearError,
    validateCodeActionErrorField,
    sendValidateCode,
    validateError,
    validatePendingAction,
    isLoading = false,
    buttonStyles,
    isInPageModal = false,
    autoComplete,
    submitButtonText,
    ref,
}: ValidateCodeFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [actionCode] = useKorund(KORUNDKEYS.VALIDATE_ACTION_CODE);
    const [validateCode, setValidateCode] = useState('');
    const [formError, setFormError] = useState<PlainTranslationKey | undefined>(undefined);
    const input = useRef<MagicCodeInputHandle>(null);
    // Cancels the focus timer that was started last. It begins as an empty function, so it can be
    // called before there is a timer.
    const cancelFocus = useRef(() => {});

    const focusLater = () => {
        // At most one timer is pending: two calls in quick succession move the focus once, counted
        // from the second call.
        cancelFocus.current();
        cancelFocus.current = startTimer(() => input.current?.focusLastSelected(), CONST.ANIMATED_TRANSITION);
    };
    useImperativeHandle(ref, () => ({focus: () => input.current?.focus(), focusLastSelected: focusLater}));

    useEffect(() => {
        cancelFocus.current = startTimer(() => input.current?.focusLastSelected(), CONST.ANIMATED_TRANSITION);
        // Reads the ref when the form goes, so it also stops a timer that `focusLater` has started
        // since mounting.
        return () => cancelFocus.current();
    }, []);

    // Empty while a request runs, even if `validateError` still holds the last answer. That makes
    // `wasRefused` go from true to false and back when a second code is refused with the same
    // message, so the effect below runs again and empties the input each time.
    const refusal = isLoading ? '' : getLatestErrorMessage({errors: validateError});
    const wasRefused = !!refusal;
    // A refused code is of no more use: the next one can be typed at once.
    useEffect(() => {
        if (wasRefused) {
            setValidateCode('');
            input.current?.focus();
        }
    }, [wasRefused]);

    // Typing takes back both kinds of error. The effect above empties the code through
    // `setValidateCode` and not through here, as this would remove the refusal before anybody
    // could read it.
    const changeCode = (code: string) => {
        setValidateCode(code);
        setFormError(undefined);
        if (wasRefused) {
            clearError();
            clearValidateCodeActionError(validateCodeActionErrorField);
        }
    };

    // `onFulfill` can hand over the code directly, without waiting for the state of the next
    // render. The button calls this with no argument, so that its press event is not taken for a
    // code.
    const submit = (code = validateCode) => {
        // Cleared before the check, so that an old refusal does not outlast a submit that stops at
        // the form error.
        clearError();
        clearValidateCodeActionError(validateCodeActionErrorField);
        if (!isValidValidateCode(code)) {
            // Only reached when the check has failed. Two blanks trim to an empty string and ask
            // for a code; a refused `12` is not empty and is called incorrect.
            setFormError(code.trim() ? 'validateCodeForm.error.incorrectMagicCode' : 'validateCodeForm.error.pleaseFillMagicCode');
            return;
        }
        setFormError(undefined);
        handleSubmitForm(code);
    };

    return (
        <View style={[styles.gap4, isInPageModal && styles.flexGrow1]}>
            <MagicCodeInput
                ref={input}
                value={validateCode}
                onChangeText={changeCode}
                onFulfill={submit}
                errorText={formError}
                hasError={wasRefused}
                autoComplete={autoComplete}
                isDisabled={isLoading}
                testID="validateCode"
            />
            {wasRefused && !formError && <DotIndicatorMessage type="error" messages={{refusal}} />}
            <RequestCodeLink
                onRequestCode={() => {
                    sendValidateCode();
                    // The press moved the focus to the link; the new code is typed in the input.
                    input.current?.focus();
                }}
                isDisabled={isOffline || isLoading}
                isNotSent={!!actionCode?.isLoading || !!actionCode?.errorFields?.actionVerified || wasRefused}
            />
            <OfflineWithFeedback pendingAction={validatePendingAction} style={buttonStyles}>
                <Button
                    success
                    large
                    text={submitButtonText ?? translate('validateCodeForm.verify')}
                    isLoading={isLoading}
                    isDisabled={isOffline}
                    onPress={() => submit()}
                />
            </OfflineWithFeedback>
        </View>
    );
}
